#include "media/sound/packs/SlotSounds.h"

#include "media/sound/recipes/Table.h"
#include "records/slots/SlotSpec.h"

#include <algorithm>
#include <numeric>
#include <stdexcept>

namespace sound {

Recipe always(Clip (*make)()) {
    return [make](const World&) { return make(); };
}
Recipe calls(const Instrument& player, const std::vector<int>& tones, double gap) {
    return [=](const World& world) { return motif(world, player, tones, gap); };
}
Recipe spinsWith(const Instrument& figure) {
    return [=](const World& world) { return reelSpin(world, figure); };
}
Recipe untilNextSpin(const Recipe& win) {
    return [=](const World& world) { return winThenReelTune(world, win(world)); };
}

bool isRepeated(const slots::SlotSpec& spec, std::string_view win) {
    return std::ranges::any_of(spec.winSounds, [win](const slots::WinSound& sound) {
        return sound.sound == win && sound.times == slots::forever;
    });
}

namespace {

Clip lowReelSpin(const World& world) { return reelSpin(world, world.low); }

// The call of a winning symbol. The rules for wins in a game's record get these tunes in turn.
Recipe usualCall(std::size_t rule) {
    const std::vector<int> tunes[] = {{5, 8, 10},       {5, 8, 10, 13},  {7, 10, 12}, {8, 5, 5},
                                      {5, 7, 8, 7, 10}, {10, 8, 10, 13}, {3, 5, 8, 7}};
    return [tones = tunes[rule % std::size(tunes)]](const World& world) {
        return motif(world, world.lead, tones, .5 / double(tones.size()));
    };
}

Recipe usualFor(const slots::WinSound& win, std::size_t rule) {
    using slots::Fact;
    if (win.symbols == std::vector{slots::wild}) return winWild;
    if (win.fact == Fact::scatters || win.symbols == std::vector{slots::scatter})
        return win.least >= 3 ? freeGamesWon : winMedium;
    if (!win.symbols.empty()) return usualCall(rule);
    if (win.fact == Fact::any && win.heard == slots::Heard::inFree) return winMedium;
    if (win.fact == Fact::any || (win.fact == Fact::row && win.least < 4)) return winSmall;
    const bool big = win.least >= (win.fact == Fact::row ? 5 : win.fact == Fact::times ? 10 : 20);
    return big ? winBig : winMedium;
}

Recipe usualFor(const slots::Cue& cue, const slots::ReelSpec& reel) {
    using slots::Event;
    switch (cue.event) {
        case Event::started:
        case Event::spin:
        case Event::freeSpin:
            if (cue.times == slots::forever) return lowReelSpin;
            if (!cue.then.empty()) return reelStart;
            return reel.slowedBy.empty() ? wholeSpin : tenseSpin;
        case Event::landed: return reelStop;
        case Event::wildReel: return winWild;
        case Event::lineLit:
        case Event::nextWin:
        case Event::counted: return lineTick;
        case Event::lineOver: return winSmall;
        case Event::count: return countLoop;
        case Event::cashJackpot: return always(jackpot);
        case Event::intro: return freeGamesAppear;
        case Event::bonus:
        case Event::freeMusic: return freeGamesMusic;
        case Event::freeTotal:
        case Event::totalCounted:
        case Event::freeOver: return totalAppears;
        case Event::doubleUpOpened: return cue.music ? gambleMusic : always(click);
        case Event::guessWon: return doubleWon;
        case Event::guessLost:
        case Event::drawFailed:
        case Event::doubleUpLost: return doubleLost;
        case Event::guideOpened: return cue.music ? guideMusic : always(click);
        default: return cue.music ? gameMusic : always(click);
    }
}

// The sound of turning reels while music plays: the usual one without its tune.
Recipe untunedFor(const slots::Cue& cue, const slots::ReelSpec& reel) {
    if (cue.times == slots::forever) return untunedReelSpin;
    if (!cue.then.empty()) return untunedReelStart;
    return reel.slowedBy.empty() ? untunedWholeSpin : untunedTenseSpin;
}

Recipe grownTo(int bets) { return bets < 15 ? winMedium : bets < 50 ? winLarge : winHuge; }

// The usual recipe for each sound of the record. If a sound has several parts in the game, the first decides.
std::map<std::string, Recipe> usualRecipes(const slots::SlotSpec& spec) {
    std::map<std::string, Recipe> recipes{{"click", always(click)}, {"btn_click", always(click)}};
    const auto add = [&](std::string_view name, const Recipe& recipe) { recipes.emplace(name, recipe); };
    add(spec.reel.slowSound, tenseReels);  // comes first: a cue may name this sound only to end it
    for (std::size_t rule = 0; rule < spec.winSounds.size(); ++rule) {
        const slots::WinSound& win = spec.winSounds[rule];
        const Recipe recipe = usualFor(win, rule);
        add(win.sound, isRepeated(spec, win.sound) ? untilNextSpin(recipe) : recipe);
    }
    for (const slots::WinSound& win : spec.winSounds) {
        add(win.also, usualCall(0));
        add(win.then, usualCall(1));
        for (const int bets : win.largerFrom()) add(slots::largerWinSound(win.sound, bets), grownTo(bets));
    }
    for (const slots::Cue& cue : spec.cues) {
        add(cue.sound, usualFor(cue, spec.reel));
        add(cue.then, lowReelSpin);
        if (cue.turnsReels()) {
            add(slots::withoutTune(cue.sound), untunedFor(cue, spec.reel));
            add(slots::withoutTune(cue.then), untunedReelSpin);
        }
        for (int line = 1, lines = spec.lines.count; line <= lines; ++line)
            add(numbered(cue.sound, line), [=](const World& world) { return lineChosen(world, line, lines); });
    }
    for (int number = 1; number <= 5; ++number)
        add(numbered(spec.reel.scatterSound, number), [=](const World& world) { return scatterStop(world, number); });
    add(spec.reel.landSound, reelStop);
    add(spec.guide.music, guideMusic);
    return recipes;
}

}  // namespace

void addSlot(Packs& packs, std::string_view game, const SlotSounds& sounds) {
    const slots::SlotSpec* spec = slots::find(game);
    if (!spec) return;
    std::vector<std::string> asked;
    for (const Asset& asset : assetsOf(*spec))
        if (asset.kind == Asset::sound) asked.push_back(asset.key);

    auto recipes = usualRecipes(*spec);
    for (const auto& [name, recipe] : sounds.own) {
        const std::string whole = std::string(game) + "_" + name;
        const auto found = std::ranges::find_if(asked, [&](auto& key) { return key == whole || key == name; });
        if (found == asked.end()) throw std::invalid_argument("nobody plays " + whole);
        recipes[*found] = recipe;
    }
    SoundList& list = packs[std::string(game)];
    for (const std::string& name : asked)
        if (const auto found = recipes.find(name); found != recipes.end())
            list.emplace_back(name, [world = sounds.world, make = found->second] { return make(world); });
}

void addOtherSlots(Packs& packs) {
    for (const slots::SlotSpec* spec : slots::all()) {
        const std::size_t any = std::accumulate(spec->id.begin(), spec->id.end(), std::size_t{0});
        if (!packs.contains(spec->id)) addSlot(packs, spec->id, {worlds()[any % worlds().size()]});
    }
}

}  // namespace sound
