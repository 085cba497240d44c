// A net comes down over the reels before the free games and after them. Free games frame every scatter, won or not.
#include "records/slots/games/slot_delvarosk.h"

#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/parts.h"

class slot_delvaroskScreen : public Slot {
public:
    using Slot::Slot;

private:
    static constexpr double blinkSeconds = 0.5, scatterSeconds = 3, lastGameSeconds = 3;
    static constexpr int blinks = 4;

    // Runs before the wins are shown, so the frames are already there when `showFirstPass` looks
    // for marked cells. The spec must contain the scatter, because the result of the search is
    // dereferenced unchecked.
    void beforeWins(Done done) override {
        if (!inFree()) return done();
        const slots::Symbol& captain = *std::ranges::find(spec.symbols, slots::scatter, &slots::Symbol::code);
        for (int column = 1; column <= spec.grid.columns; ++column)
            for (int row = 1; row <= spec.grid.rows; ++row)
                if (round.shown->at({column, row}) == slots::scatter)
                    playfield().frames.replace({column, row}, captain);
        done();
    }

    void showFirstPass(Done done) override {
        // Scatters framed without any won line have no lines to pass through, so they are simply
        // shown for three seconds.
        if (!round.shown->wins.empty() || playfield().frames.markedCells().empty())
            return Slot::showFirstPass(std::move(done));
        after(scatterSeconds, std::move(done));
    }

    // ---- the net

    Node& overReels() { return add(std::make_unique<Node>(), &playfield().bar); }  // beneath a jackpot's overlay

    void playNet(const ClipArt& art, Done done) {
        Node& holder = overReels();
        Clip& net = put(holder, art, slots::delvarosk::netPlace, round.clock);
        net.loops(false);
        net.complete.connect(net.scope(), [&holder, done = std::move(done)] {
            // The holder goes before `done` runs, so the next step puts its own net on the reels
            // without the old one beneath it.
            holder.dispose();
            done();
        });
    }

    void showCatch(Done done) {
        using namespace slots::delvarosk;
        Node& net = overReels();
        putArt(net, fullNet, {netPlace.x, netPlace.y});
        putArt(net, netTitle, netTitleAt);
        Text& games = put(net, gamesInNet, std::to_string(round.draw.freeSpins));
        net.scope().clock().after(
            blinkSeconds, [&games] { games.visible(!games.visible()); }, blinks - 1);
        // The full net stays for 4 * 0.5 = 2 seconds, while the number of games blinks on the
        // net's own clock.
        after(blinks * blinkSeconds, [&net, done = std::move(done)] {
            net.dispose();
            done();
        });
    }

    // The net falls, shows the number of free games and rises again, and only then does the round
    // go on.
    void showIntro(Done done) override {
        playNet(slots::delvarosk::netFalls,
                [=, this] { showCatch([=, this] { playNet(slots::delvarosk::netRises, done); }); });
    }

    void closeFree(Done done) override {
        // The last free game stays in view for three seconds. The base class closes the free games
        // only after the net has come down.
        after(lastGameSeconds,
              [=, this] { playNet(slots::delvarosk::netFalls, [=, this] { Slot::closeFree(done); }); });
    }
};

extern const SlotMaker slot_delvarosk = slotOf<slot_delvaroskScreen>;
