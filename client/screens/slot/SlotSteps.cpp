// How a slot presents what was drawn: awards, won lines, counts, free games; and the double-up that may follow.
#include "client/assets.h"
#include "client/countUp.h"
#include "client/global.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "client/widget/slot/parts.h"
#include "engine/display/Stage.h"

#include <algorithm>
#include <ranges>

using slots::Award;
using slots::Event;
using slots::Fact;

namespace {

constexpr double belowHeader = 70;
constexpr int blinks = 10;
constexpr double blinkSeconds = 0.5, freeGameSeconds = 1, totalSeconds = 2, bannerSeconds = 0.5;

}  // namespace

void Slot::present(const slots::DrawResult& result, Done done) {
    round.shown = &result;
    round.awarded += result.freeSpins;
    runFrom(0, std::move(done));
}

void Slot::runFrom(std::size_t step, Done done) {
    if (step == spec.steps.size()) return done();
    run(spec.steps[step], round.queue.once([this, step, done = std::move(done)] { runFrom(step + 1, done); }));
}

void Slot::run(slots::Step step, Done done) {
    switch (step) {
        case slots::Step::awards:
            return awards(std::move(done));
        case slots::Step::beforeWins:
            return beforeWins(std::move(done));
        case slots::Step::wins:
            return wins(std::move(done));
        case slots::Step::pass:
            return pass(std::move(done));
        case slots::Step::collect:
            return collect(std::move(done));
        case slots::Step::cash:
            return cash(std::move(done));
        case slots::Step::bonus:
            return done();
        case slots::Step::intro:
            return intro(std::move(done));
        case slots::Step::openFree:
            return openFree(std::move(done));
        case slots::Step::fill:
            return fill(std::move(done));
        case slots::Step::replay:
            return replay(std::move(done));
        case slots::Step::closeFree:
            return closeFree(std::move(done));
    }
}

// ---- what was won

bool Slot::featureFollows() const { return round.awarded > 0 || round.draw.award.kind == Award::cash; }

void Slot::awards(Done done) {
    const Award& award = round.shown->award;
    if (award.kind == Award::cash) {
        jackpotBox = &make<jackpotAnimation>(award.amount);
        cue(Event::cashJackpot);
    }
    if (award.kind == Award::item) {
        make<jackpotprizeAnimation>(int(award.amount));
        const bool atOnce = state.mode == Mode::manual || spec.controls.idleAfterPrize;
        state.mode = Mode::manual;
        if (atOnce && !featureFollows()) enter(Phase::idle);
    }
    done();
}

void Slot::beforeWins(Done done) { done(); }

void Slot::wins(Done done) {
    const slots::DrawResult& result = *round.shown;
    if (result.wins.empty()) return done();
    for (const slots::Win& win : result.wins) {
        lines->won(win.line);
        frames->show(win, result.window, inFree());
    }
    soundWin();
    bar->win(result.amount);
    bar->celebrate();

    if (round.awarded > 0) round.total += result.amount;
    if (freeGame) freeGame->setRemainingSpin(round.awarded - round.played);
    if (!inFree()) {
        const bool doubles = spec.doubleUp.panel != slots::Panel::none;
        state.offered = doubles && state.mode == Mode::manual && !featureFollows();
        enter(state.phase == Phase::idle ? Phase::idle : featureFollows() ? Phase::busy : Phase::passing);
    }
    done();
}

void Slot::soundWin() {
    const auto sound = std::ranges::find_if(spec.winSounds, [this](const slots::WinSound& s) { return fits(s); });
    if (sound == spec.winSounds.end()) return;
    assets.soundManager.playSfx(assets.gameAssetsManager, sound->sound, SoundOf::game, 0, 0, sound->times);
    if (!sound->also.empty()) assets.soundManager.playSfx(assets.gameAssetsManager, sound->also);
}

bool Slot::fits(const slots::WinSound& sound) const {
    const slots::DrawResult& result = *round.shown;
    const auto isOne = [&](std::string_view code) { return std::ranges::count(sound.symbols, code) > 0; };
    int found = 0;
    switch (sound.fact) {
        case Fact::any:
            return true;
        case Fact::inFree:
            return inFree();
        case Fact::times:
            return result.amount >= sound.least * totalBet();
        case Fact::row:
            return std::ranges::any_of(result.wins, [&](const slots::Win& win) {
                return int(win.cells.size()) >= sound.least && (sound.symbols.empty() || isOne(win.symbol));
            });
        case Fact::scatters:
            for (int column = 1; column <= int(result.window.size()); ++column)
                if (!covered(column)) found += scattersIn(result.window[std::size_t(column - 1)]);
            return found >= sound.least;
        case Fact::won:
            for (const slots::Win& win : result.wins)
                for (const slots::Cell cell : win.cells)
                    found += !covered(cell.column) && isOne(result.window[std::size_t(cell.column - 1)].at(cell.row));
            return found >= sound.least;
    }
    return false;
}

void Slot::pass(Done done) {
    const auto& wins = round.shown->wins;
    if (wins.empty()) return done();
    cycleLines(
        showing, spec.show, wins, [this](const LineTurn& turn) { showTurn(turn); }, std::move(done));
}

void Slot::showTurn(const LineTurn& turn) {
    lines->clear(table.lines);
    lines->won(turn.win.line, turn.lit);
    frames->turnTo(turn.win);
    payLineBox->name(turn.win);
    if (turn.win.line == 0) return;
    if (turn.lit) cue(Event::lineLit);
    if (!turn.lit && turn.first) cue(Event::lineOver);
}

// ---- money

void Slot::count(Money amount, CountRule rule, Money basis, std::function<void(Money)> show, Done done) {
    cue(Event::count);
    countUp(round.scope, amount, rule.step(basis), std::move(show), [this, done = std::move(done)] {
        cue(Event::counted);
        done();
    });
}

void Slot::countIntoHeader(Money amount, CountRule rule, Money basis, std::function<void(Money)> source, Done done) {
    const Money before = header->getCredit();
    const auto show = [=, this](Money moved) {
        source(amount - moved);
        header->setCredit(before + moved);
    };
    count(amount, rule, basis, show, std::move(done));
}

// After the last count of a round.
void Slot::settleHeader() {
    header->setCredit(global.credit);
    follows = true;
}

void Slot::collect(Done done) {
    const Money amount = round.shown->amount;
    if (!jackpotBox || round.awarded > 0 || round.shown->wins.empty()) return done();
    countIntoHeader(
        amount, spec.counts.win, amount, [this](Money left) { bar->win(left); }, std::move(done));
}

void Slot::cash(Done done) {
    if (!jackpotBox) return done();
    const Money amount = round.draw.award.amount;
    const auto counted = [this, done = std::move(done)] {
        if (round.awarded == 0) settleHeader();
        Clock& motion = round.scope.motion();
        motion.after(
            blinkSeconds, [this] { jackpotBox->blinking(); }, blinks);
        motion.after(blinkSeconds * blinks, [this, done] {
            std::exchange(jackpotBox, nullptr)->dispose();
            state.mode = Mode::manual;
            done();
        });
    };
    countIntoHeader(
        amount, spec.counts.cash, amount, [this](Money left) { jackpotBox->setJackpotAmt(left); }, counted);
}

// ---- free games

void Slot::intro(Done done) {
    const auto& free = spec.free;
    const int won = round.shown->freeSpins;
    if (won == 0 || (inFree() && (free.introAgainFrom == 0 || won < free.introAgainFrom))) return done();
    showing.renew();
    payLineBox->visible(false);

    if (!free.banner.key.empty()) showBanner();
    if (free.intro.empty()) return done();

    cue(Event::intro);
    const auto [width, height] = free.introSize;
    auto& clip = put(*this, ClipArt{free.intro, Media::Game, free.introRate},
                     {free.introAt.x - width / 2, free.introAt.y - height / 2, width, height}, round.scope.motion());
    clip.loops(false);
    clip.complete.connect(clip.scope(), [&clip, done = std::move(done)] {
        clip.dispose();
        done();
    });
}

// It stays until the first free game starts, beneath a jackpot that comes before.
void Slot::showBanner() {
    banner = &add(std::make_unique<Node>(), jackpotBox);
    const Art& art = spec.free.banner;
    putArt(*banner, art, {-art.width / 2.0, -art.height / 2.0});
    banner->at(Stage::size.width / 2, Stage::size.height / 2);
    banner->scale(2);
    banner->alpha(0);
    round.scope.motion().tween(*banner, bannerSeconds,
                               {{Property::scaleX, 1}, {Property::scaleY, 1}, {Property::alpha, 1}}, {.ease = backIn});
}

void Slot::openFree(Done done) {
    if (round.awarded == 0 || freeGame) return done();
    const auto ready = [this, done = std::move(done)] {
        if (logo) logo->visible(false);
        done();
    };
    freeGame = &add(std::make_unique<freeGameContainer>(spec.free.bar, round.draw.multiplier, round.awarded, ready),
                    payLineBox);
}

void Slot::fill(Done done) {
    if (!freeGame || round.shown->wins.empty()) return done();
    const Money amount = round.shown->amount, before = freeGame->getWinAmt();
    const auto show = [=, this](Money moved) {
        bar->win(amount - moved);
        freeGame->setWinAmt(before + moved);
    };
    count(amount, spec.counts.win, amount, show, std::move(done));
}

void Slot::replay(Done done) {
    if (inFree() || !freeGame) return done();
    play(std::move(done));
}

// Ends when the games that were won have run out, or those that were sent.
void Slot::play(Done done) {
    const auto& games = round.draw.freeGames;
    if (round.played >= std::min(round.awarded, int(games.size()))) {
        round.shown = &round.draw;
        return done();
    }
    const slots::DrawResult& game = games[std::size_t(round.played)];
    startFreeGame();
    round.scope.motion().after(freeGameSeconds, [=, this, &game] {
        land(game, [=, this, &game] {
            cue(Event::landed);
            present(game, [=, this] { play(done); });
        });
    });
}

void Slot::startFreeGame() {
    ++round.played;
    freeGame->setRemainingSpin(round.awarded - round.played);
    if (banner) std::exchange(banner, nullptr)->dispose();
    if (bg2) bg2->visible(true);
    reels->freeLook(true);
    cue(Event::freeMusic);
    coverReels();
    startReels(Event::freeSpin);
}

void Slot::coverReels() {
    const int columns = int(table.window.size());
    const auto same = [this](int column) { return frames->covers(column) == covered(column); };
    if (std::ranges::all_of(std::views::iota(1, columns + 1), same)) return;
    frames->uncover();
    for (int column = 1; column <= columns; ++column)
        if (covered(column)) frames->cover({column, 0});
}

void Slot::closeFree(Done done) {
    if (inFree() || !freeGame) return done();
    cue(Event::freeTotal);
    const auto left = [this](Money left) {
        freeGame->setWinAmt(left);
        totalWinFrame->minusTotalWinAmt(left);
    };
    const auto counted = [this, done = std::move(done)] {
        settleHeader();
        round.scope.motion().after(totalSeconds, [this, done] {
            removeFreeGame();
            done();
        });
    };
    const auto goOn = [=, this] { countIntoHeader(round.total, spec.counts.total, round.total, left, counted); };
    totalWinFrame = &make<TotalWin>(spec.total, TotalWin::Amounts{round.total, round.draw.amount, round.draw.freeTotal},
                                    round.scope.guard(goOn));
    totalWinFrame->y(belowHeader);
}

// The columns keep what they show until the next paid spin lands on them.
void Slot::removeFreeGame() {
    cue(Event::freeOver);
    state.mode = Mode::manual;
    std::exchange(totalWinFrame, nullptr)->dispose();
    std::exchange(freeGame, nullptr)->removeFreeGame();
    showing.renew();
    payLineBox->visible(false);
    frames->sweep();
    frames->uncover();
    lines->clear(table.lines, true);
    bar->win(0);
    reels->freeLook(false);
    if (bg2) bg2->visible(false);
    if (logo) logo->visible(true);
}

// ---- double-up

void Slot::gambleBtnHandler() {
    follows = false;
    cue(Event::doubleUp);
    round.queue.renew();  // nothing more follows from the win
    enter(Phase::asking);
    doubleUp.emplace(round.scope);
    doubleUp->initbonus(gameID, round.draw.matchId, round.draw.bonusId, [this](bool agreed) { gambleStart(agreed); });
}

void Slot::gambleStart(bool agreed) {
    if (!agreed) return enter(Phase::idle);  // the offer stands
    cue(Event::doubleUpOpened);
    state.offered = false;
    bar->win(0);
    gambleGame = &add(makePanel(spec.doubleUp, *doubleUp, [this](Money collected) { gambleCallBack(collected); }));
    gambleGame->y(belowHeader);
    enter(Phase::doubling);
}

void Slot::gambleCallBack(Money collected) {
    const auto over = [this] {
        std::exchange(gambleGame, nullptr)->dispose();
        restartGame();
    };
    if (collected == 0) {
        cue(Event::doubleUpLost);
        return over();
    }
    const Money basis = spec.doubleUp.countsByWin ? round.draw.amount : collected;
    const auto counted = [=, this] {
        settleHeader();
        over();
    };
    const auto panel = [this](Money left) { gambleGame->setWinAmt(left); };
    countIntoHeader(collected, spec.doubleUp.count, basis, panel, counted);
}
