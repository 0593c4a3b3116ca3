import type { RootState } from '../root';

export const selectMyPurchasedPromotionsState = (state: RootState) => state.myPurchasedPromotions;
export const selectPurchasedPromotions = (state: RootState) => state.myPurchasedPromotions.purchased;
export const selectCompletedPromotions = (state: RootState) => state.myPurchasedPromotions.completed;
export const selectArchivedPromotions = (state: RootState) => state.myPurchasedPromotions.archived;
export const selectPromotionSelected = (state: RootState) => state.myPurchasedPromotions.promotionSelected;
export const selectDetailPromotion = (state: RootState) => state.myPurchasedPromotions.detailPromotion;
export const selectDetailPromotionSelected = (state: RootState) => state.myPurchasedPromotions.detailPromotionSelected;
export const selectScheduleableDetailPromotionSelected = (state: RootState) =>
  state.myPurchasedPromotions.scheduleableDetailPromotionSelected;
export const selectScheduleableServiceDetailPromotionSelected = (state: RootState) =>
  state.myPurchasedPromotions.scheduleableServiceDetailPromotionSelected;

export const selectBuyPromotionsState = (state: RootState) => state.buyPromotions;
export const selectSuggestedCarouselPromotions = (state: RootState) => state.buyPromotions.suggestedCarousel;
export const selectSuggestedPromotions = (state: RootState) => state.buyPromotions.suggested;
export const selectAvailablePromotions = (state: RootState) => state.buyPromotions.available;
export const selectPackageCategories = (state: RootState) => state.buyPromotions.categories;
export const selectBuyPromotionSelected = (state: RootState) => state.buyPromotions.promotionSelected;
export const selectBuyDetailPromotion = (state: RootState) => state.buyPromotions.detailPromotion;
