// The bonus stage is a hideout, and has a result panel of its own. While the game is idle, the sound of each won line's
// symbol is played once.
#include "records/slots/games/slot_pastrevo.h"

#include "client/assets.h"
#include "client/screens/slot/ChainedSlot.h"
#include "client/widget/slot/RevealStage.h"
#include "client/widget/slot/TotalWin.h"

class slot_pastrevo_bonusGame : public RevealStage {
public:
    // In the initialisers, field means the parameter; the member is built only after the base.
    slot_pastrevo_bonusGame(const Playfield& field, Done done)
        : RevealStage(slots::pastrevo::bonusGame, picksOf(slots::pastrevo::bonusGame, *field.round.shown),
                      std::move(done)),
          field(field) {}

private:
    void showResult(Done done) override {
        const auto& result = spec.result;
        // The look of the total comes from the first prize, so the spec must list at least one.
        const slots::TotalWinSpec look{.frame = result.panel,
                                       .button = result.button,
                                       .buttonAt = result.buttonAt,
                                       .total = spec.prizes.front().result};
        playEffect(result.sound);
        auto& panel = make<TotalWin>(look, TotalWin::Amounts{field.round.shown->bonusAmount, 0, 0});
        // The stage ends only when the player goes on from the panel, the amount has been
        // collected and another 0.6 seconds have passed.
        panel.goesOn.connect(scope(), [this, &panel, done = std::move(done)] {
            collect(panel, [this, done] { scope().clock().after(0.6, done); });
        });
    }

    // If the win goes to the total of free games, the amount only moves to the win field.
    void collect(TotalWin& panel, Done done) {
        const Money amount = field.round.shown->bonusAmount;
        if (field.round.winsGoToTotal) {
            field.bar.win(amount);
            return done();
        }
        const auto show = [&panel](Money remaining) { panel.minusTotalWinAmt(remaining); };
        // Effects still playing are cut off before the money starts to count.
        assets.soundManager.stopAllSfx();
        field.moneyCounter.pay(amount, field.spec.counts.win.step(amount), show, std::move(done));
    }

    // Held by value, so it stays usable after the constructor's argument is gone; showResult and
    // collect read it much later.
    const Playfield field;
};

class slot_pastrevoScreen : public PacedSlot {
public:
    explicit slot_pastrevoScreen(const slots::SlotSpec& spec) : PacedSlot(spec, slots::pastrevo::pace) {}

private:
    void playBaseMusic() const override {
        for (const Name track : slots::pastrevo::music) addMusic(track);
    }

    void land(const slots::DrawResult& result, Done done) override {
        Slot::land(result, std::move(done));
        // Compared by address, so only the round's own draw goes on to the stop sound, not the
        // result of a free game.
        if (&result != &round.draw) return;
        after(spec.reel.first, [this] {
            // Asked again after the wait, because the reels may have stopped by then, and the
            // sound would come too late.
            if (playfield().reels.turns()) playEffect(slots::pastrevo::stopSound);
        });
    }

    // If a paid spin wins free games, its bonus isn't played.
    bool playsBonus() const override { return (inFree() || round.awarded == 0) && PacedSlot::playsBonus(); }

    // Darkens the boxes of all lines. Those of the won lines are lit again when the lines are shown.
    void beforeWins(Done done) override {
        // The test for wins sits in the loop condition, so without a win no box is darkened.
        for (int line = 1; line <= spec.lines.count && !round.shown->wins.empty(); ++line)
            playfield().lines.lightBoxes(line, false);
        done();
    }

    // The won lines go on being shown only if nothing follows them.
    void showFirstPass(Done done) override {
        PacedSlot::showFirstPass([this, done = std::move(done)] {
            const bool cash = round.shown->award.kind == slots::Award::cash;
            if (round.winsGoToTotal || round.bonusOwed || cash || mode() == Mode::automatic) playfield().wins.halt();
            done();
        });
    }

    // Turns count from 0. The first pass cues the end of each line, except in a free game without
    // an owed bonus; the turns after it play one symbol sound each. With three wins, one of them
    // without a line number, turns 0 to 2 belong to the first pass, 3 and 4 play sounds, and later
    // ones are silent.
    void lineShown(std::size_t turn) override {
        const std::size_t entries = round.shown->wins.size();
        if (turn < entries) {
            if (!round.inFree || round.bonusOwed) cues.cue(slots::Event::lineOver);
            return;
        }
        // A copy, because it is filtered and sorted here while the round keeps its own list.
        std::vector<slots::Win> won = round.draw.wins;
        std::erase_if(won, [](const slots::Win& win) { return win.line <= 0; });
        // The subtraction can't wrap below zero, since smaller turns have returned above.
        if (turn - entries >= won.size()) return;
        std::ranges::sort(won, {}, &slots::Win::line);
        assets.soundManager.stopAllSfx();
        playEffect(callOf(won[turn - entries]));
    }

    // Any other symbol with a call replaces what was found before, but a wild counts only while
    // nothing is found. Wild, symbol, wild thus gives the symbol's call, and a line of wilds alone
    // gives the wild's. Without a match the name stays empty.
    Name callOf(const slots::Win& win) const {
        Name heard;
        for (const slots::Cell cell : win.cells)
            for (const auto& [code, call] : slots::pastrevo::calls)
                if (code == round.draw.at(cell) && (code != slots::wild || heard.empty())) heard = call;
        return heard;
    }

    void playBonus(Done done) override {
        hideLines();
        after(0.2, [this, done = std::move(done)] { make<slot_pastrevo_bonusGame>(playfield(), done); });
    }

    void payBonus(Done done) override {
        // Here the stage has already paid the amount in its collect, so only the base music has to
        // return.
        if (!round.winsGoToTotal) {
            playBaseMusic();
            return done();
        }
        // Added before the total is filled, so that the fill includes the bonus.
        freeGames->addWin(round.shown->bonusAmount);
        fillTotal([this, done = std::move(done)] {
            cues.cue(slots::Event::freeMusic);
            after(0.4, done);
        });
    }

    void showIntro(Done done) override {
        cues.cue(slots::Event::intro);
        auto& picture = putArt(*this, spec.free.banner, {480 - spec.free.banner.width / 2.0, 210});
        after(2, [this, &picture, done = std::move(done)] {
            // The round doesn't wait for this short fade; the picture disposes of itself when it
            // ends.
            picture.scope().clock().tween(picture, 0.1, {{Property::alpha, 0}},
                                          {.done = [&picture] { picture.dispose(); }});
            assets.soundManager.stopAllBgMusic();
            cues.cue(slots::Event::freeMusic);
            done();
        });
    }

    void fillTotal(Done done) override {
        // The lines stay visible if there is nothing to fill. The call from payBonus passes
        // through here too.
        if (mustFillTotal()) hideLines();
        PacedSlot::fillTotal(std::move(done));
    }

    void closeFree(Done done) override {
        after(0.2, [this, done = std::move(done)] { PacedSlot::closeFree(done); });
    }
};

extern const SlotMaker slot_pastrevo = slotOf<slot_pastrevoScreen>;
