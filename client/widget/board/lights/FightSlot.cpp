/*
 * Turns a row of small reels and stops them one after another on the symbols it is given. Each
 * reel is a pair of pictures, one in the window and the next a pitch above it, which a timer moves
 * down together. `spin` sets the reels going, and `stop` settles them after growing delays and
 * reports once the last one rests.
 */
#include "client/widget/board/lights/FightSlot.h"

#include "client/assets.h"
#include "client/widget/board/parts.h"
#include "engine/motion/Random.h"

#include <algorithm>

namespace boards {

namespace {

constexpr double reelPitch = 64, reelMiddle = 41, reelSpeed = 16, reelSeconds = 0.4;

Texture foeOf(int symbol) { return assets.gameAssetsManager.texture(numbered(journey::slotSymbol.key, symbol)); }

}  // namespace

FightSlot::FightSlot(int bosses) : bosses(bosses), turning(scope(), everyTick, 0, [this] { turn(); }) {
    const Art& frame = journey::slotFrame;
    putCentred(*this, frame, {frame.width / 2., frame.height / 2.});
    Node& window = make<Node>();
    window.clipRect(Rect{0, 10, double(frame.width), frame.height - 20.});
    for (int i = 0; i < journey::slotReels; ++i) {
        const double x = reelMiddle + reelPitch * i;
        reels.push_back({&putCentred(window, journey::slotSymbol, {x, reelMiddle}, "1"),
                         &putCentred(window, journey::slotSymbol, {x, reelMiddle - reelPitch}, "1")});
    }
    showSymbols({});
}

// If the server's symbols can't be read, returns three different ones, which start no battle.
std::vector<int> FightSlot::validated(std::vector<int> symbols) const {
    // Symbols count from 1. An empty list passes this test and is then turned down for its size,
    // so the constructor's `{}` shows 1, 2 and 3.
    const bool known = std::ranges::all_of(symbols, [&](int symbol) { return symbol >= 1 && symbol <= bosses; });
    return known && symbols.size() == reels.size() ? symbols : std::vector{1, 2, 3};
}

void FightSlot::showSymbols(const std::vector<int>& symbols) {
    for (std::size_t i = 0; i < reels.size(); ++i) settle(reels[i], validated(symbols)[i]);
}

void FightSlot::settle(Reel& reel, int symbol) {
    reel.spinning = false;
    reel.shown->texture(foeOf(symbol));
    reel.shown->y(reelMiddle);
    reel.coming->y(reelMiddle - reelPitch);
}

void FightSlot::spin() {
    for (Reel& reel : reels) reel.spinning = true;
    turning.start();
}

// A picture passes in four ticks of 16 units. When the shown one gets to 41 + 64 = 105, the coming
// one is at 41, so the shown one can jump back there with the other's texture without a visible
// break.
void FightSlot::turn() {
    for (auto& [shown, coming, spinning] : reels) {
        if (!spinning) continue;
        shown->y(shown->y() + reelSpeed);
        if (shown->y() >= reelMiddle + reelPitch) {
            shown->y(reelMiddle);
            shown->texture(coming->texture());
            coming->texture(foeOf(1 + randomBelow(bosses)));
        }
        coming->y(shown->y() - reelPitch);
    }
}

void FightSlot::stop(const std::vector<int>& drawn, std::function<void(int)> report) {
    const std::vector<int> symbols = validated(drawn);
    Clock& motion = scope().clock();
    // Three reels stop after 0.4, 0.8 and 1.2 seconds. The report follows at 1.5, when the last
    // bounce of 0.2 is over.
    for (std::size_t i = 0; i < reels.size(); ++i)
        motion.after(reelSeconds * double(i + 1), [this, &reel = reels[i], symbol = symbols[i], &motion] {
            settle(reel, symbol);
            reel.shown->y(reelMiddle - 14);
            motion.tween(*reel.shown, 0.2, {{Property::y, reelMiddle}}, {.ease = backOut});
            playEffect("light_spin");
        });
    const bool alike = std::ranges::count(symbols, symbols.front()) == std::ssize(symbols);
    motion.after(reelSeconds * double(reels.size()) + 0.3, [this, report, boss = alike ? symbols.front() : 0] {
        turning.stop();
        report(boss);
    });
}

}  // namespace boards
