/*
 * Lets the player turn coins whose faces are settled beforehand. A list of letters, drawn at
 * random from those of the won jackpot, gives the number of picks and the face for each pick.
 * open() chains three clips on the coin, the flip, the turn and the resting face, and with the
 * last pick it sets all the matching coins playing their winning clip. showResult() then puts up
 * the jackpot's board and the amount.
 */
#include "client/widget/slot/games/slot_calomir_bonusGame.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/prizeEffects.h"
#include "engine/motion/Random.h"
#include "records/slots/celebration.h"

// The list is drawn here and passed on, because the base class needs its length and the member its
// letters, and both must come from the same draw. The jackpot needs at least one list.
slot_calomir_bonusGame::slot_calomir_bonusGame(const slots::calomir::Jackpot& won, Money amount, Done done)
    : slot_calomir_bonusGame(won, won.lists[std::size_t(randomBelow(int(won.lists.size())))], amount, std::move(done)) {
}

slot_calomir_bonusGame::slot_calomir_bonusGame(const slots::calomir::Jackpot& won, Name letters, Money amount,
                                               Done done)
    : RevealStage(slots::calomir::bonusGame, {std::vector<slots::Prize>(letters.size()), int(letters.size())},
                  std::move(done)),
      won(won),
      letters(letters),
      amount(amount) {}

// Lets the coins fly in. The player can pick them before they have arrived.
void slot_calomir_bonusGame::begin(Done begun) {
    constexpr struct {
        Point through;
        // `latest` is the longest random delay: a coin of the first row arrives after 0.8 to 1.3
        // seconds.
        double seconds, latest;
    } rows[] = {{{480, 15}, 0.8, 0.5}, {{475, 15}, 1, 0.5}, {{485, 15}, 1, 0.7}};
    Clock& clock = scope().clock();
    const auto fadeIn = [&](Node& node, double seconds) {
        node.alpha(0);
        clock.tween(node, seconds, {{Property::alpha, 1}});
    };
    add(std::make_unique<PrizeBackdrop>(playArea.width, playArea.height, slots::celebration.backdrop),
        children().front().get());
    // The backdrop has just been inserted before the first child, so that child is now at index 1.
    fadeIn(*children()[1], 1.5);
    fadeIn(putCentred(*this, slots::calomir::coinsTitle, {480, 50}), 3);
    assets.soundManager.playBgMusic(assets.gameAssetsManager, slots::calomir::coinMusic, SoundOf::game, 0, 0, endless);
    playEffect(slots::calomir::coinsSound);
    for (const int coin : closed) {
        // Coins are numbered row by row, four to a row: coin 7 is in row 7 / 4 = 1.
        const auto& row = rows[coin / 4];
        Node& holder = holderOf(coin);
        // The place has to be read before the holder is moved to the start of the flight. The
        // holder flies, not the picture, so playOn() can shift the picture of a coin that is still
        // in the air.
        const Point place{holder.x(), holder.y()};
        const double delay = row.latest * randomUnit();
        holder.at(480, 45);
        holder.scale(0.01);
        clock.tweenThrough(holder, row.seconds, {row.through, place}, {.delay = delay});
        clock.tween(holder, row.seconds, {{Property::scaleX, 1}, {Property::scaleY, 1}}, {.delay = delay});
    }
    begun();
}

void slot_calomir_bonusGame::playOn(int coin, Name clip, double rate, Done once) {
    Clip& picture = pictureOf(coin);
    picture.frames(assets.gameAssetsManager.frames(clip));
    picture.rate(rate);
    // `once` is tested here, before it is moved from below.
    picture.loops(!once);
    picture.stop();
    picture.play();
    picture.y(clip == slots::calomir::coinFlips ? 4 : 0);
    // The same Clip plays the coin's next clip too, so a handler that could run again would repeat
    // this step at the next end.
    if (once) picture.complete.connect(scope(), scope().once(std::move(once)));
}

void slot_calomir_bonusGame::open(int coin, int pick, Done opened) {
    // The face depends on the number of the pick, counted from 1, and not on the coin: the second
    // pick shows the second letter wherever it is made. Each letter must belong to a jackpot, as
    // the result of the search is dereferenced.
    const auto& shown = *std::ranges::find(slots::calomir::jackpots(), letters[std::size_t(pick - 1)],
                                           &slots::calomir::Jackpot::letter);
    // Addresses are compared, so `won` has to refer to an element of jackpots() itself; a copy
    // would match no coin.
    if (&shown == &won) matching.push_back(coin);
    playEffect(slots::calomir::coinTouchSound);
    playEffect(slots::calomir::coinFlipSound);
    const auto turned = [=, this, &shown] {
        playOn(coin, shown.lies, 12);
        // The last coin has its resting face by now, so if it matches, the winning clip replaces
        // that at once.
        if (pick == std::ssize(letters))
            for (const int each : matching) playOn(each, won.wins, 10);
        opened();
    };
    playOn(coin, slots::calomir::coinFlips, 15, [=, this, &shown] { playOn(coin, shown.turns, 15, turned); });
}

void slot_calomir_bonusGame::showResult(Done over) {
    constexpr double boardSeconds = 5;
    playEffect(won.sound);
    putCentred(*this, won.board, {spec.result.middle.x, spec.result.middle.y});
    shrinkToBox(put(*this, slots::calomir::wonAmount, shownMoney(amount)));
    scope().clock().after(boardSeconds, std::move(over));
}
