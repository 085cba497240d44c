/*
 * Lays out a frame, a caption and an amount around the box's own origin, and starts with an amount
 * of 0.
 */
#include "client/widget/poker/ResultBox.h"

#include "client/global.h"
#include "records/poker/PokerSpec.h"

namespace poker {

ResultBox::ResultBox() {
    touchable(false);
    // From -325 the width of 650 reaches to 325, so the origin is in the middle.
    put(*this, resultFrame, {-325, -55, 650, 110});
    const Caption words{.at = {-306, -55, 270, 110}, .size = fontSize(42), .side = Side::Centre};
    showFitted(put(*this, words, ""), words, langTranslate("youwin"));
    amount.emplace(*this, Area{-36, -55, 344, 110}, 80, 0xffe45c, Side::Centre);
    setWinAmount(0);
}

}  // namespace poker
