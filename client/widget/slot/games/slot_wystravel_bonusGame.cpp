/*
 * Reveals the prizes of the current draw as symbols over the boulders, and passes the texture of
 * each revealed symbol to `addSymbol`. The pictures come from the reels' own map, which is held by
 * reference.
 */
#include "client/widget/slot/games/slot_wystravel_bonusGame.h"

#include "client/widget/slot/parts.h"
#include "records/skins/awards.h"
#include "records/slots/games/slot_wystravel.h"

slot_wystravel_bonusGame::slot_wystravel_bonusGame(const Playfield& field, AddSymbol addSymbol, Done done)
    : RevealStage(slots::wystravel::luckyStrike, {field.round.draw.prizes, int(field.round.draw.prizes.size())},
                  std::move(done)),
      symbols(field.reels.symbols()),
      addSymbol(std::move(addSymbol)) {}

void slot_wystravel_bonusGame::showPrize(int cover, const slots::Prize& prize, bool) {
    constexpr double side = 132, above = 24;
    // The cell lies around the node's origin, so popIn() scales it around its middle.
    constexpr Area cell{-side / 2, -side / 2, side, side};
    // The word must be a code in the reels' pictures, since the result of find() is used directly.
    const Texture& symbol = symbols.find(prize.word)->second.still;
    auto& found = make<Node>();
    put(found, {slots::wonCell, Media::Game}, cell);  // the symbol has the same frame as on the reels
    auto& picture = found.make<Image>(symbol);
    picture.size(side, side);
    picture.at(cell.x, cell.y);
    put(found, wonFrame, cell);
    found.at(middleOf(cover).x, middleOf(cover).y - above);
    found.touchable(false);
    popIn(found, 0.35);
    addSymbol(symbol);
}
