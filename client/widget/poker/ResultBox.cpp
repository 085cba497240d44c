#include "client/widget/poker/ResultBox.h"

#include "records/poker/PokerSpec.h"

namespace poker {

ResultBox::ResultBox() {
    touchable(false);
    put(*this, resultFrame, {-325, -55, 650, 110});
    put(*this, {.key = "youwin", .at = {-300, -55, 270, 110}, .size = fontSize(30), .side = Side::Centre});
    amount.emplace(*this, Area{-30, -55, 320, 110}, 50, 0xfff27a, Side::Centre);
    setWinAmount(0);
}

}  // namespace poker
