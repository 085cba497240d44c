/*
 * Plays the opening of buds and keeps the signs around them in step with the picks that are left.
 * For a pick, open() plays a burst and then a flower, and reports back when the flower has
 * finished; revealed() counts the pick and redraws the signs. The board at the end takes its
 * figures from the draw's result, not from the prizes behind the buds. Each step has to call the
 * function it was given, or the game stops there.
 */
#include "client/widget/slot/games/slot_bervasqueBonus.h"

#include "client/global.h"
#include "records/slots/games/slot_bervasque.h"

slot_bervasqueBonus::slot_bervasqueBonus(const slots::DrawResult& result, Done done)
    : RevealStage(slots::bervasque::bonusGame, {result.prizes, slots::bervasque::bonusGame.picks}, std::move(done)),
      amount(result.bonusAmount),
      games(result.freeSpins) {}

void slot_bervasqueBonus::begin(Done begun) {
    showSigns();
    begun();
}

void slot_bervasqueBonus::showSigns() {
    namespace bervasque = slots::bervasque;
    signs.clear();
    // With four picks, the first title stands while 4 are left, and the later one from 3 down to
    // 0.
    const bervasque::Sign& title = picksLeft == spec.picks ? bervasque::firstTitle : bervasque::laterTitle;
    for (const auto& [art, at] : {bervasque::upperBar, title, bervasque::lowerBar, bervasque::picksCaption})
        putArt(signs, art, at);
    const auto& [art, at] = bervasque::picksLeft;
    putArt(signs, {numbered(art.key, picksLeft), art.width, art.height}, at);
}

// Opens a bud. The clip of the burst begins with its second picture, and the bud starts to open at the third.
void slot_bervasqueBonus::open(int bud, int, Done opened) {
    const slots::Opening& opening = spec.opening;
    const auto [width, height] = opening.size;
    const Point middle = middleOf(bud);
    const Area place{middle.x + opening.at.x - width / 2, middle.y + opening.at.y - height / 2, width, height};
    Clip& burst = put(*this, ClipArt{opening.clip, Media::Game, opening.rate}, place, scope().clock());
    burst.loops(false);
    burst.frame(1);
    // Pictures count from 0, so frame(1) is the second; the third is due one picture's time later,
    // which at a rate of 10 is 0.1 seconds.
    scope().clock().after(1 / opening.rate, [this, bud, &burst, opened = std::move(opened)] {
        pictureOf(bud).visible(false);
        playEffect(spec.opening.sound);
        const ClipArt art{spec.covers[std::size_t(bud)].opened, Media::Game, spec.coverRate};
        // The flower goes into the parent of the bud's picture, so it keeps the bud's place
        // although the picture itself is now hidden.
        Clip& flower = put(*pictureOf(bud).parent(), art, slots::bervasque::openedFlower, scope().clock());
        flower.loops(false);
        flower.touchable(false);
        // The burst is kept until the flower has finished, even if its own clip ends sooner. The
        // flower stays on the pool.
        flower.complete.connect(scope(), [&burst, opened] {
            burst.dispose();
            opened();
        });
    });
}

void slot_bervasqueBonus::revealed(const slots::Prize&, Done over) {
    // The count has to change first, since showSigns() takes both the title and the number from
    // it.
    --picksLeft;
    showSigns();
    over();
}

void slot_bervasqueBonus::showResult(Done over) {
    constexpr double boardSeconds = 3;
    const slots::RevealSpec::Result& result = spec.result;
    playEffect(result.sound);
    putVeil(*this);
    putGlory(*this);
    auto& board = make<Node>();
    // The board's corner is set so that its panel is centred on `middle`; the texts are then
    // placed relative to that corner.
    board.at(result.middle.x - result.panel.width / 2.0, result.middle.y - result.panel.height / 2.0);
    putArt(board, result.panel, {});
    // The spec must have an entry for both kinds of prize, because the result of kindOf() is
    // dereferenced.
    shrinkToBox(put(board, spec.kindOf(slots::winsTimes)->result, shownMoney(amount)));
    put(board, spec.kindOf(slots::winsGames)->result, std::to_string(games));
    scope().clock().after(boardSeconds, std::move(over));
}
