/*
 * Builds the stacked skins from two shared screens, then replaces the header, live wallet and
 * promotions before returning them by value.
 */
#include "records/Brand.h"
#include "records/skins/stacked.h"

BrandSkins pellorySkins() {
    BrandSkins skins = stacked::stackedBrandSkins(stacked::loginScreen, stacked::lobbyNewScreen);
    skins.header = &stacked::pelloryHeader;
    skins.liveWallet = &pelloryLiveWallet;
    skins.promotions = pelloryPromotions;
    return skins;
}

extern const Brand pelloryBrand{
    .name = "pellory", .cents = true, .endpoints = 8, .agentCodeCount = 6, .wallets = true};
