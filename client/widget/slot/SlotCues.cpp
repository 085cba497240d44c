#include "client/widget/slot/SlotCues.h"

#include "client/assets.h"
#include "records/slots/usual.h"

#include <algorithm>

namespace {

void silence(slots::Stop what) {
    SoundManager& sounds = assets.soundManager;
    const bool all = what == slots::Stop::everything;
    if (all || what == slots::Stop::loops || what == slots::Stop::effects) sounds.stopAllDiffLoopSound();
    if (all || what == slots::Stop::effects) sounds.stopAllSfx();
    if (all || what == slots::Stop::music) sounds.stopAllBgMusic();
}

// Returns how loud other sounds are: they are quieter while a jackpot's fanfare plays.
double loudnessBesideFanfare() { return assets.soundManager.isSfxPlaying(slots::jackpotFanfare.sound) ? .6 : 1; }

bool playsNow(const slots::WinSound& sound, const Round& round) {
    using slots::Heard;
    const bool bonus = !round.shown->bonus.empty();
    switch (sound.heard) {
        case Heard::always:
            return true;
        case Heard::inPaid:
            return !round.inFree;
        case Heard::inFree:
            return round.inFree;
        case Heard::withBonus:
            return bonus;
        case Heard::inPaidOrWithBonus:
            return !round.inFree || bonus;
    }
    return false;
}

}  // namespace

bool SlotCues::fits(const slots::WinSound& sound, const Round& round, const std::function<bool(int)>& covered,
                    const slots::Win* also) const {
    using slots::Fact;
    const slots::DrawResult& result = *round.shown;
    const auto isOne = [&](std::string_view code) { return std::ranges::count(sound.symbols, code) > 0; };
    const auto inRange = [&](Money value, Money unit = 1) {
        return value >= sound.least * unit && (sound.below == 0 || value < sound.below * unit);
    };
    if (!playsNow(sound, round)) return false;
    int found = 0;
    switch (sound.fact) {
        case Fact::any:
            return true;
        case Fact::games:
            return inRange(result.freeSpins);
        case Fact::times:
            return inRange(result.amount, round.bet);
        case Fact::stakes:
            return inRange(result.amount, round.stake);
        case Fact::row: {
            const auto fits = [&](const slots::Win& win) {
                return inRange(std::ssize(win.cells)) && (sound.symbols.empty() || isOne(win.symbol));
            };
            return (also && fits(*also)) || std::ranges::any_of(result.wins, fits);
        }
        case Fact::scatters:
            for (int column = 1; column <= int(result.window.size()); ++column)
                if (!covered(column)) found += result.column(column).count(spec.scatterCode, spec.grid.rows);
            return inRange(found);
        case Fact::won:
            for (const slots::Win& win : result.wins)
                for (const slots::Cell cell : win.cells) found += !covered(cell.column) && isOne(result.at(cell));
            return inRange(found);
    }
    return false;
}

void SlotCues::cue(slots::Event event, int number) const {
    SoundManager& sounds = assets.soundManager;
    const auto bringsMusic = [&](const slots::Cue& cue) {
        return cue.event == event && cue.music && cue.stop != slots::Stop::itself;
    };
    const bool underMusic = sounds.isBgSndPlaying() || std::ranges::any_of(spec.cues, bringsMusic);
    for (const slots::Cue& cue : spec.cues) {
        if (cue.event != event) continue;
        silence(cue.stop);

        const AssetManager& from = assets.of(cue.from);
        const auto variantOf = [&](const std::string& named) {
            const std::string plain = slots::withoutTune(named);
            return cue.turnsReels() && underMusic && from.hasSound(plain) ? plain : named;
        };
        const std::string name = numbered(cue.sound, number);
        const int times = cue.times == slots::forever ? endless : cue.times;
        if (cue.stop == slots::Stop::itself) {
            for (const std::string& started : {name, slots::withoutTune(name)})
                cue.music ? sounds.stopBgMusic(started) : sounds.stopSfx(started);
        } else if (cue.music) {
            sounds.playBgMusic(from, name, SoundOf::game, 0, 0, times);
        } else if (!cue.then.empty()) {
            sounds.loopDiffSound(from, SoundKind::sfx,
                                 {{variantOf(name), variantOf(std::string(cue.then))}, {1, endless}}, name);
        } else if (!name.empty()) {
            sounds.playSfx(from, variantOf(name), {.loudness = loudnessBesideFanfare()}, times);
        }
    }
}

void playEffect(std::string_view name, int times, SoundVariation variation) {
    if (!name.empty()) assets.soundManager.playSfx(assets.gameAssetsManager, name, variation, times);
}

void addMusic(std::string_view name) {
    assets.soundManager.playBgMusic(assets.gameAssetsManager, name, SoundOf::game, 0, 0, endless);
}

void playWinSound(const slots::WinSound& sound, double bets) {
    std::string name(sound.sound);
    for (const int from : sound.largerFrom())
        if (const std::string larger = slots::largerWinSound(sound.sound, from);
            bets >= from && assets.gameAssetsManager.hasSound(larger))
            name = larger;
    const bool littleBack = bets < 1 && !sound.largerFrom().empty();
    const double loudness = littleBack ? .6 : loudnessBesideFanfare();
    playEffect(name, sound.times == slots::forever ? endless : sound.times, {.loudness = loudness});
    if (sound.then.empty()) return playEffect(sound.also, 1, {.loudness = name.empty() ? loudness : .5 * loudness});
    assets.soundManager.loopDiffSound(assets.gameAssetsManager, SoundKind::sfx,
                                      {{std::string(sound.also), std::string(sound.then)}, {1, 1}}, sound.also);
}
