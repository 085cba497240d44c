// A slot whose free games have a mystery symbol: it is drawn before they begin, and fills whole columns when it wins.
#pragma once

#include "client/screens/slot/Slot.h"
#include "client/widget/slot/MysterySymbol.h"

template <const slots::MysterySpec& record>
class MysterySlot : public Slot {
public:
    using Slot::Slot;

protected:
    void furnish() override { mystery.emplace(playfield(), record); }

    // The announcement of free games lies beneath this node, and so beneath the bar of free games. Null: the
    // announcement covers everything.
    virtual Node* aboveAnnouncement() const { return freeGames->logo(); }
    // Called when free games win more free games, and draw a new symbol for them. `pays` is the picture on the bar that
    // shows what this symbol pays.
    virtual void drawnAgain(Image& /*pays*/) {}

private:
    const Mystery& shownMystery() const { return round.shown->own.as<Mystery>(); }

    bool decodeOwn(const Json& entry, slots::DrawResult& result) override {
        result.own = decodeMystery(entry, result);
        return true;
    }

    // An expanded mystery symbol counts like a won line when the sound is chosen.
    bool fits(const slots::WinSound& sound) const override {
        const auto& expansion = shownMystery().expansion;
        return cues.fits(
            sound, round, [](int) { return false; }, expansion ? &*expansion : nullptr);
    }

    void showWins(Done done) override {
        Slot::showWins([this, done = std::move(done)] {
            if (round.shown->freeSpins > 0) mystery->playScatterClips();
            const bool onlyExpands = round.shown->wins.empty() && shownMystery().expansion;
            if (const slots::WinSound* sound = onlyExpands ? winSound() : nullptr) playWinSound(*sound);
            done();
        });
    }

    void showFirstPass(Done done) override {
        Slot::showFirstPass([this, done = std::move(done)] {
            inFree() && shownMystery().expansion ? mystery->expand(*shownMystery().expansion, done) : done();
        });
    }

    void showIntro(Done done) override { mystery->announce(shownMystery(), aboveAnnouncement(), std::move(done)); }

    void showMoreGames(Done done) override {
        showIntro([this, done = std::move(done)] {
            if (Image* pays = mystery->showOnBar(shownMystery().symbol, freeGames->plate())) drawnAgain(*pays);
            done();
        });
    }

    void openFree(Done done) override {
        Slot::openFree(std::move(done));
        mystery->showOnBar(shownMystery().symbol, freeGames->plate());  // while the bar of free games slides in
    }

    void closeFree(Done done) override {
        Slot::closeFree([this, done = std::move(done)] {
            mystery->forget();
            done();
        });
    }

    std::optional<MysterySymbol> mystery;
};
