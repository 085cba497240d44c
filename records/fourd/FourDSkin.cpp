/*
 * Lists the lottery's two skins and the assets for their screens. The assets don't depend on the
 * skin, so both get the same list.
 */
#include "records/fourd/FourDSkin.h"

namespace fourd {

std::span<const FourDSkin* const> all() {
    static const FourDSkin* const skins[] = {&FourD_Screen, &Tessory_Screen};
    return skins;
}

std::vector<Asset> assetsOf(const FourDSkin&) {
    using namespace style;
    AssetList assets;
    for (const Picture& one : {background, topBanner, host, drum, btmBar, board, profile, coinBar, coinIcon, packageBg, slipBoard, historyBoard, questionBoard, scrollBar, arrow,
                               arrowDown, searchIcon, searchIconDown, tickBox, tick, tickBoxX, blankTicket, writtenTicket, currentTicket})
        assets.add(one);
    // Styles that only reuse pictures are left out: redBtn, for example, swaps the two of btn1. A
    // style with a new picture must be added here. The pressed picture gets the size of the
    // resting one.
    for (const Style& one : {btn1, btn2, mainType, subBtn, match, brandCheck, betBtn, close, setting, search, valueInput,
                             title, box, blackTitle, blackValue, prizeItem})
        for (const std::string_view key : {one.up.key, one.down}) assets.add(Asset::picture, key, one.up.size);
    for (const std::string_view code : emblems) assets.add(Asset::picture, std::string("brand/").append(code), emblemSize);
    assets.add(Asset::font, font);
    assets.add(Asset::json, words);
    return assets.list;
}

}  // namespace fourd
