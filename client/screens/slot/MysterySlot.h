// A slot whose free games have a mystery symbol.
#pragma once

#include "client/screens/slot/Slot.h"
#include "client/widget/slot/MysterySymbol.h"

template <const slots::MysterySpec& record>
class MysterySlot : public Slot {
public:
    using Slot::Slot;

protected:
    void furnish() override { mystery.emplace(playfield(), record); }

    // What lies above the announcement of free games: their bar. Null: the announcement covers everything.
    virtual Node* aboveAnnouncement() const { return freeGames->logo(); }
    virtual void drawnAgain(Image& /*pays*/) {}  // in free games: their bar tells what the new symbol pays

private:
    const Mystery& told() const { return round.shown->own.as<Mystery>(); }

    bool decodeOwn(const Json& entry, slots::DrawResult& result) override {
        result.own = decodeMystery(entry, result);
        return true;
    }

    // For the choice of a sound, an expanded mystery symbol counts like a won line.
    bool fits(const slots::WinSound& sound) const override {
        const auto& expansion = told().expansion;
        return cues.fits(
            sound, round, [](int) { return false; }, expansion ? &*expansion : nullptr);
    }

    void wins(Done done) override {
        Slot::wins([this, done = std::move(done)] {
            if (round.shown->freeSpins > 0) mystery->trigger();
            const bool onlyExpands = round.shown->wins.empty() && told().expansion;
            if (const slots::WinSound* sound = onlyExpands ? winSound() : nullptr) playWinSound(*sound);
            done();
        });
    }

    void pass(Done done) override {
        Slot::pass([this, done = std::move(done)] {
            inFree() && told().expansion ? mystery->expand(*told().expansion, done) : done();
        });
    }

    void intro(Done done) override {
        if (round.shown->freeSpins == 0) return done();
        mystery->announce(told(), aboveAnnouncement(), std::move(done));
    }

    void openFree(Done done) override {
        const bool drawn = round.shown->freeSpins > 0;
        if (drawn && freeGames->opened()) {
            if (Image* pays = mystery->name(told().symbol, freeGames->plate())) drawnAgain(*pays);
            return done();
        }
        Slot::openFree(std::move(done));
        if (drawn) mystery->name(told().symbol, freeGames->plate());  // while the bar of free games slides in
    }

    void closeFree(Done done) override {
        Slot::closeFree([this, done = std::move(done)] {
            if (!round.replayed()) mystery->forget();
            done();
        });
    }

    std::optional<MysterySymbol> mystery;
};
