// Plays the slots. Each game plays every outcome that the stand-in can be scripted to draw for it, and whatever else a
// draw brings. Whenever a game waits for the player, it shows a button, and the tour taps that button.
#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "client/widget/slot/AwardMarks.h"
#include "client/widget/slot/AwardSign.h"
#include "client/widget/slot/Gate.h"
#include "client/widget/slot/reels/ReelPick.h"
#include "client/widget/slot/reels/Twisters.h"
#include "client/widget/slot/RevealStage.h"
#include "client/widget/slot/RunningLight.h"
#include "client/widget/slot/TotalWin.h"
#include "engine/sound/Mixer.h"
#include "engine/ui/Alert.h"
#include "operator/slots/SlotMachine.h"
#include "records/skins/BrandSkins.h"
#include "tour/slots/DoubleUpJudge.h"
#include "tour/slots/SlotJudge.h"

#include <algorithm>
#include <optional>
#include <set>

namespace {

// The game's entry, wherever it stands in a reply of the lobby.
const Json* entryIn(const Json& reply, const std::string& game) {
    // Only an object can be asked for a key, so the type is checked first. An object without
    // "gameid" yields null, which equals no name, and the search goes on inside it.
    if (reply.is_object() && reply.value("gameid", Json()) == game) return &reply;
    // The search goes depth first through the values of objects and arrays alike and returns the
    // first match. Plain values are skipped, and an empty or null reply has no parts, so it ends
    // in a null pointer. The result points into `reply`, which must therefore outlive it.
    for (const Json& part : reply)
        if (part.is_structured())
            if (const Json* found = entryIn(part, game)) return found;
    return nullptr;
}

// Holds what one visit knows. open() finds the nodes of the game, and the steps then script the
// server's next answers, touch the controls and compare what is shown with the replies. `bet`
// mirrors the controls without reading them, so a step that changes a control must change `bet` as
// well, and most steps leave the game idle for the next one.
class SlotVisit {
    using Role = slots::Role;
    // playOut() advances by this much per turn of its loop, so its counters are sixtieths of a
    // second: 50 ticks are about 0.8 seconds, and 900 * 60 ticks are 15 minutes.
    static constexpr double tick = 1. / 60;

public:
    // The result of machineOf() is dereferenced at once, so the visit's screen must belong to a
    // slot machine.
    explicit SlotVisit(Visit& visit)
        : visit(visit), world(visit.world), machine(*standin::machineOf(visit.screen)), spec(machine.spec) {}

    // The order matters. Everything up to highestLevel() plays at the level the game starts with,
    // leaveBeforeChoosing() opens the game a second time, and leave() must come last because no
    // game is left after it.
    void play() {
        std::vector<std::string> features;
        // Whole words are compared, so an outcome such as "lose-wild" stays among the features.
        for (const Name word : machine.outcomes())
            if (word != "lose" && word != "win") features.emplace_back(word);

        enter();
        spin("lose");
        judgePlayers();
        spin("win");
        otherStake();
        if (bar->has(Role::betMax)) highestStake();
        stop();
        refusal();
        // A double-up with a multiplier has rounds that run by themselves and is played by
        // multiply(). Any other kind waits for a guess and is played by doubleUp().
        if (spec.doubleUp.multiplier())
            multiply("win"), multiply("lose");
        else if (spec.doubleUp)
            doubleUp("win"), doubleUp("lose");
        if (spec.doubleUp.choices() && spec.doubleUp.choices()->mostWins > 0) doubleUpToItsLimit();
        if (bar->has(Role::level)) highestLevel();
        if (!machine.choices().empty()) leaveBeforeChoosing();
        automatic();
        if (std::ranges::count(features, "lose-wild") > 0) automaticAfterWild();
        for (const std::string& word : features) spin(word), doubleUpIfOffered(word);
        // With three choices, this loop adds two spins. playOut() raises `choices` after each
        // answered choice, and firstButton() uses that number to take the next button.
        for (std::size_t i = 1; i < machine.choices().size(); ++i) spin("choice");  // every choice is made once
        if (spec.cash) {
            for (const char* word : {"win", "lose"}) spin(word + std::string(" jackpot"));
            for (const std::string& word : features) spin(word + " jackpot");
        }
        if (bar->has(Role::level))  // with levels, a draw may win one of four jackpots
            for (const char* meter : {"grand", "major", "minor", "mini"}) spin(std::string("lose ") + meter);
        // spin() skips the closing comparison of balances for "win item", because the outcome
        // starts with "win" without being "win" itself. The judge in playOut() still watches the
        // round.
        spin("win item");
        if (!features.empty()) spin(features.front() + " item");
        leave(features.empty() ? "win" : features.back());
    }

private:
    // ---- the steps of a visit

    void enter() {
        // The login stands apart from open() because leaveBeforeChoosing() opens the game again
        // within the same login.
        visit.login();
        open();
    }

    // Runs once for each time the game is entered. It looks up `slot`, `bar` and `header` anew,
    // since the nodes of an earlier entry can't be relied on.
    void open() {
        // The listener must be in place before the game is entered, or the reply that fills
        // `table` would be missed. The bets, the stakes and the meters are all judged by that
        // table.
        listen("init", table);
        visit.enter();
        world.run(1);
        slot = world.find<Slot>();
        must(slot && world.find<GuidePager>(), "the game doesn't open");
        bar = &slot->playfield().bar;
        header = world.find<game_header>();
        // firstButton() leaves out the bar and the header by comparing pointers, so both must be
        // looked up before this call.
        if (PictureButton* back = firstButton(*world.find<GuidePager>())) {
            savePicture("guide");
            turnGuide();
            tap(*back);
            world.run(0.4);  // until the controls beneath the guide take touches again
        }
        savePicture("entry");
        visit.drawnWithin(40);  // this includes drawing all the lines
        // From here on, watchRounds() runs in every tick and uses `slot` and `bar`. Whoever leaves
        // the game must clear this hook first, as leave() and leaveBeforeChoosing() do.
        world.afterTick = [this] { watchRounds(); };
        betOn(table.at("game").at("dfpayline"), table.at("game").at("dfstake"));
        must(header->getCredit() == balance(), "the header shows another balance at first");
        // A polled meter is compared with the "b" amount of "progjp". The others take their amount
        // from "random": "m" for the major role, "s" for the minor one and "b" for the rest.
        for (const slots::Meter& meter : spec.meters) {
            const Json& random = field(table, "jackpot", "random");
            const Json& amount = field(random, meter.role == Role::major ? "m" : meter.role == Role::minor ? "s" : "b");
            judgeMeter(textAt(*slot, meter.at), meter.polled(),
                       numberOf(meter.polled() ? field(table, "jackpot", "progjp", "b") : amount));
        }
    }

    // Goes forward through all pages and then one page back. With three pages, forward is tapped
    // on pages 1 and 2, and the single step back must show page 2 and no longer page 3.
    void turnGuide() {
        for (int page = 1; page <= spec.guide.pages; ++page) {
            for (int other = 1; other <= spec.guide.pages; ++other)
                must(world.shows(numbered(spec.guide.page, other)) == (other == page),
                     "the guide opens page " + std::to_string(other) + " as page " + std::to_string(page));
            // Forward must look live on all pages but the last, and backward on all but the first.
            // A guide of one page isn't asked for arrows.
            must(spec.guide.pages == 1 || (looksLive(spec.guide.forward) == (page < spec.guide.pages) &&
                                           looksLive(spec.guide.backward) == (page > 1)),
                 "an arrow of the guide looks as if it worked and doesn't, or the other way round");
            if (page < spec.guide.pages) must(world.tapPicture(spec.guide.forward.key), "the guide can't be turned");
        }
        const int before = spec.guide.pages - 1;
        // The operands are evaluated from left to right, so the tap happens before the pages are
        // looked at. With a single page, `before` is 0 and nothing is tapped.
        must(before < 1 ||
                 (world.tapPicture(spec.guide.backward.key) && world.shows(numbered(spec.guide.page, before)) &&
                  !world.shows(numbered(spec.guide.page, before + 1))),
             "the guide can't be turned back");
    }

    // A button counts as live only if it is visible and has the default tone. A missing button
    // gives false, so an arrow may be either hidden or tinted where it doesn't work.
    bool looksLive(const Art& button) const {
        const Node* found = nullptr;
        eachVisible<PictureButton>(*slot, [&](const PictureButton& one) {
            if (showsPicture(one, assets.gameAssetsManager.texture(button.key))) found = &one;
        });
        return found && found->tone() == Tone{};
    }

    // Called in every tick. While the reels turn for a new stake, nothing of the last result may be visible. Money that
    // lies in a double-up may not stand in the win field, nor in the balance before the player takes it.
    void watchRounds() {
        // The phase is stored before the early returns below. Otherwise `before` would be out of
        // date in the next tick, and the checks that depend on a change of phase would run at the
        // wrong time.
        const Phase phase = slot->phase(), before = std::exchange(lastPhase, phase);
        const bool drawing = phase == Phase::drawing || phase == Phase::landing;
        if (drawing || phase == Phase::doubling)
            must(amountIn(bar->shownWin()) == 0, "the win field shows " + std::string(bar->shownWin()) +
                                                     (drawing ? " while the reels turn" : " beneath a double-up"));
        // Both checks are fed in every tick, with an empty value when there is nothing to see, so
        // that they also learn when an amount has gone.
        taking.tick(world,
                    phase == Phase::doubling ? heldBy(world.find<DoubleUpPanel>(), spec.doubleUp) : std::nullopt);
        const auto* panel = world.find<TotalWin>();
        // The total of an award is shown in another place.
        const std::string total = panel ? textAt(*panel, spec.total.total.at) : "";
        totals.tick(world, total.empty() ? std::nullopt : std::optional(amountIn(total)));
        if (before == Phase::landing && phase != before)  // by now the bar of free games has moved out
            eachVisible<Text>(*slot, [&](const Text& text) {
                must(!text.text().starts_with('x'), "a paid spin shows a multiplier of " + text.text());
            });
        // The checks below apply only while the reels are drawing or landing. At other times,
        // frames and named lines are a normal part of a result.
        if (!drawing) return;
        must(slot->playfield().frames.markedCells().empty(), "cells of the last result stay in frames");
        for (const auto& child : slot->children())
            must(!child->visible() || !dynamic_cast<const PayLineBox*>(child.get()),
                 "a line of the last result stays named");
        // The look of the scene is examined only in the tick in which the phase has changed, so
        // once as drawing begins and once as landing begins.
        if (before == phase) return;
        for (const slots::Element& part : spec.scene)
            must(part.role != Role::freeBack || !showsPicture(*slot, assets.gameAssetsManager.texture(part.art.key)),
                 "a paid spin has the look of free games");
    }

    // If polls keep the meter up to date, it may have grown since the reply.
    void judgeMeter(const std::string& seen, bool polled, Money jackpot) const {
        // This is how far a polled meter may run ahead of the reply. For a jackpot of 100,000,
        // such a meter may read 100,000 to 105,000, while any other must read exactly 100,000.
        constexpr Money growth = 5'000;
        const Money read = amountIn(seen);
        // Writing the amount again must give the same text. This catches a wrong format even where
        // the number itself is right.
        must(seen == world.written(read) && read >= jackpot && read <= jackpot + (polled ? growth : 0),
             "a meter reads " + seen + " for a jackpot of " + world.written(jackpot));
    }

    // Plays one outcome to its end and then compares the balances. It expects an idle game and a
    // `bet` that matches the controls.
    void spin(const std::string& outcome) {
        const Money before = balance();
        // The player may choose the next stake before the win is counted.
        const auto counted = [this] {
            // Where wins are always collected, the spin is over only when the win field is back at
            // 0. In the other games, idle controls are enough.
            return spec.counts.collect != slots::Collect::always || amountIn(bar->shownWin()) == 0;
        };
        playOut(outcome, [&] { return idle() && counted(); });
        // A plain win is counted only when the next spin starts, unless the game counts it at once.
        const bool plain = outcome.starts_with("win") && !outcome.ends_with("jackpot");
        // True if the header still lacks the win although the server has already booked it. This
        // concerns plain wins in games that neither collect at once nor set `controls.asks`.
        const bool hidden = plain && spec.counts.collect != slots::Collect::always && !spec.controls.asks;
        // Take a balance of 1000, a bet of 50 and a win of 200. The server then holds 1150, while
        // a header that hides the win must show 950. Variants of a plain win, such as "win item",
        // aren't compared here.
        if (outcome == "win" || !plain) settled(outcome, hidden ? before - bet.total : balance());
    }

    // The header must show how many people play this game, according to the lobby's latest poll.
    void judgePlayers() {
        const auto& place = Enviroment::brand().skins->header->players;
        const auto fits = [&] {
            // The reply is read again at each try, because a new poll may arrive during the wait.
            // If the lobby doesn't list the game, there is nothing to compare, and the check
            // passes.
            const Json lobby = world.server.lastReply("mlobby");
            const Json* entry = entryIn(lobby, visit.screen);
            return !entry || textAt(*header, place->at) == entry->at("onlineuser").at("current").dump();
        };
        // A skin without a place for the number has a null `place`. The test comes first so that
        // `fits` never follows that pointer.
        must(!place || world.runUntil(fits, 6), "the header counts other players");
        if (place) judgeTrend(place->at);
    }

    // The number of players must be green, unless it has fallen.
    void judgeTrend(const Area& place) const {
        const Json lobby = world.server.lastReply("mlobby");
        const Json* entry = entryIn(lobby, visit.screen);
        if (!entry) return;
        const Json& players = entry->at("onlineuser");
        // An unchanged number counts as growing, so it must be green too.
        const bool grows = players.at("current") >= players.at("previous");
        eachVisible<Text>(*header, [&](const Text& count) {
            const Colour colour = count.style().colour;
            // Texts at other positions pass at once. For the right one, the green byte is compared
            // with the bits from 16 upwards, which hold red: 0x00ff00 gives 255 > 0 and is green,
            // while 0xff0000 gives 0 > 255 and isn't.
            must(count.x() != place.x || count.y() != place.y || ((colour >> 8 & 0xff) > (colour >> 16)) == grows,
                 "the number of players has the wrong colour");
        });
    }

    // Plays with one line less, where lines can be chosen, and with the next stake up. Then it
    // brings the controls back to where they were, since later steps rely on the usual bet.
    void otherStake() {
        const Json& stakes = table.at("game").at("stakes");
        const SlotBet usual = bet;
        // The usual stake must be in the list and must not be the last one, because the entry
        // after it is read.
        const Money stake = *std::next(std::find(stakes.begin(), stakes.end(), usual.stake));
        const bool selects = bar->has(Role::lineMinus);
        for (const auto& [less, more] : {std::pair{Role::lineMinus, Role::linePlus}, {Role::betMinus, Role::betPlus}})
            must(!bar->has(less) || bar->button(less).x() < bar->button(more).x(),
                 "the button that raises the bet stands left of the one that lowers it");
        tap(bar->button(Role::betPlus));
        // Sounds are cleared after the stake button, so that judgeLines() hears only what the line
        // button causes.
        world.heard.clear();
        if (selects) tap(bar->button(Role::lineMinus)), judgeLines(usual.lines - 1, slots::Event::lineDown);
        // `selects` counts as 1 or 0 here. A game without line buttons keeps its number of lines.
        betOn(usual.lines - selects, stake);
        const Money before = balance();
        spin("lose");
        // A lost spin pays nothing back, so the fall in the server's balance is exactly the bet
        // that the client sent.
        must(before - balance() == bet.total, "the bet that is sent isn't the one that was chosen");
        spin("win");
        // Without a button for less, the way back goes round the whole list. With five stakes, one
        // step was taken above and four follow, which makes a full circle.
        if (bar->has(Role::betMinus))
            tap(bar->button(Role::betMinus));
        else
            // After the highest stake comes the lowest, so these steps lead back to the usual stake.
            for (std::size_t step = 1; step < stakes.size(); ++step) tap(bar->button(Role::betPlus));
        world.heard.clear();
        if (selects) tap(bar->button(Role::linePlus)), judgeLines(usual.lines, slots::Event::lineUp);
        bet = usual;
    }

    // Chooses the highest stake with one button, and then steps past it to the usual stake.
    void highestStake() {
        const Json& stakes = table.at("game").at("stakes");
        const SlotBet usual = bet;
        tap(bar->button(Role::betMax));
        // This button is expected to choose all lines along with the highest stake. Only the stake
        // is stepped back below, so `usual` must already have had all lines.
        betOn(spec.lines.count, stakes.back());
        spin("lose");
        // The first tap leads from the highest stake to the lowest. With stakes of 1, 2, 5 and 10
        // and a usual stake of 2, the taps give 1 and then 2, where the loop stops.
        for (const Json& stake : stakes) {
            tap(bar->button(Role::betPlus));
            if (stake == usual.stake) break;
        }
        bet = usual;
    }

    // The lines that are played must be drawn for a moment, their boxes must look different from the rest, and their
    // number must be called aloud.
    void judgeLines(int played, slots::Event event) const {
        for (int line = 1; !spec.lines.picture.empty() && line <= spec.lines.count; ++line)
            must(world.shows(numbered(spec.lines.picture, line)) == (line <= played), "other lines are played");
        const slots::LineBoxFrames& looks = spec.lines.frames;
        // A negative frame number means that this look isn't checked. A negative `played` skips
        // the boxes altogether, and a negative `unplayed` skips only those of the lines that
        // aren't played.
        for (int line = 1; !spec.lines.box.empty() && looks.played >= 0 && line <= spec.lines.count; ++line) {
            const auto pictures = assets.gameAssetsManager.frames(numbered(spec.lines.box, line));
            const int look = line <= played ? looks.played : looks.unplayed;
            must(look < 0 || showsPicture(*slot, pictures.at(std::size_t(look))),
                 "the box of line " + std::to_string(line) +
                     " looks as if it were played and isn't, or the other way round");
        }
        // Only sounds with a '#' in their name depend on the number of lines. Other cues for the
        // event are passed over.
        for (const slots::Cue& cue : spec.cues)
            must(
                cue.event != event || cue.sound.find('#') == cue.sound.npos || world.hears(numbered(cue.sound, played)),
                "another number of lines is called out");
    }

    // After a refused spin, the reels must keep the symbols of the level before. The rest of the visit plays at the
    // highest level.
    void highestLevel() {
        // Taps once per level until `bet.level` equals the number of entries in "betrow". From
        // level 1 with three entries, that makes two taps.
        for (; bet.level < std::ssize(table.at("game").at("betrow")); ++bet.level) tap(bar->button(Role::level));
        // The level has changed, so the total must be worked out again before a spin is judged by
        // it.
        betOn(bet.lines, bet.stake);
        refusal();
        const auto asBefore = [&](const slots::Symbol& symbol) {
            const auto& shown = slot->playfield().reels.symbols();
            return shown.at(std::string(symbol.code)).still == assets.gameAssetsManager.texture(symbol.picture);
        };
        must(std::ranges::all_of(spec.symbols, asBefore), "a refused spin changes the symbols");
        // savePicture() takes each name only once. Forgetting "win" lets the same outcome be
        // pictured again with the symbols of this level.
        taken.erase("win");
        spin("win");
    }

    // The spin button serves two purposes: draw() taps it to start the reels, and a second tap
    // must halt them. Its picture has to change both ways.
    void stop() {
        SlotJudge judge = draw("lose");
        const auto saysStop = [this] {
            return showsPicture(bar->button(Role::spin), assets.gameAssetsManager.texture(spec.stopButton.key));
        };
        must(saysStop(), "the button that stops the reels doesn't say so");
        tap(bar->button(Role::spin));
        must(!slot->playfield().reels.turns(), "STOP doesn't stop");
        // The judge is fed during the wait, because it must see the round go by before its
        // verdict.
        const auto over = [&] {
            judge.watch();
            return idle();
        };
        // The limit is the time to the result plus 0.6 seconds, so a stop that merely lets the
        // reels run on to a slow end fails.
        must(world.runUntil(over, spec.reel.resultAfter + 0.6), "STOP leaves the controls off");
        must(!saysStop(), "the button that spins the reels says STOP");
        judge.verdict();
        settled("STOP", balance());
    }

    // Makes the server refuse a draw. The client must report it, give back the controls, keep the
    // reels as they were and charge nothing, so the header must show the full balance afterwards.
    void refusal() {
        const auto window = slot->playfield().reels.window();
        world.server.follow({.action = action("draw"), .status = "error", .error = "invalid_action"});
        tap(bar->button(Role::spin));
        confirm("a refused spin");
        // Any channel with at least half of `endless` repeats left counts as looping. Only effects
        // are forbidden to loop here, as music may.
        for (const auto& channel : Mixer::ofDevice().playing())
            must(channel->times < endless / 2 || !assets.soundManager.isSfxPlaying(channel->pcm->name),
                 "a refused spin sounds for ever: " + channel->pcm->name);
        must(idle(), "a refused spin leaves the controls off");
        must(slot->playfield().reels.window() == window, "a refused spin changes the reels");
        settled("a refused spin", balance());
    }

    void stakeWin() {
        tap(bar->gambleButton());
        world.run(1);
    }

    void doubleUp(const std::string& outcome) {
        playOut("win", [this] { return idle() || slot->phase() == Phase::choosing; });
        // The server has booked the win before it is staked. From 1000 with a bet of 10 and a win
        // of 40, `with` is 1030 and `without` is 990. A lost double-up must end at the second
        // amount.
        const Money with = balance(), without = with - drawn.at("game").at("winamount").get<Money>();
        stakeWin();
        auto* panel = world.find<DoubleUpPanel>();
        must(panel, "the double-up doesn't open");
        DoubleUpJudge judge(visit, *panel, spec.doubleUp);
        judge.opened(with - without);
        savePicture("double-up");
        // Only the losing run also tries a refused guess. The same choice is then tapped again,
        // which shows that the refusal has left the panel usable.
        if (outcome == "lose") {
            world.server.follow({.action = "playbonus", .status = "error", .error = "service_unavailable"});
            tap(panel->choice());
            confirm("a refused guess");
        }
        // `guessed` keeps only the "game" part of the reply, whereas `drawn` holds the whole
        // reply.
        world.server.follow(
            {.action = "playbonus", .outcome = outcome, .edit = [this](Json& sent) { guessed = sent.at("game"); }});
        world.heard.clear();
        tap(panel->choice());
        judge.answered(guessed);
        // The sound for a won guess must be heard exactly when the guess is won, and the one for a
        // lost guess exactly when it is lost. Both are checked in both runs.
        for (const slots::Cue& cue : spec.cues)
            if (cue.event == slots::Event::guessWon || cue.event == slots::Event::guessLost)
                must(world.hears(cue.sound) == ((cue.event == slots::Event::guessWon) == (outcome == "win")),
                     "a guess has the sound of another outcome");
        if (outcome == "win") {
            world.run(0.4);
            judgeChoices();
            // stakeAgain() replaces `guessed` with the reply to the second deal. takeDoubled()
            // must come after it, so that it expects the newer amount.
            if (spec.doubleUp.higher()) stakeAgain(*panel, judge);
            takeDoubled(*panel);
        }
        doubleUpEnds(outcome, with, without);
    }

    // Whatever else a spin has shown, the server must grant the double-up that the player is offered.
    void doubleUpIfOffered(const std::string& after) {
        // Features differ in whether they end with an offer. Without a visible button, there is
        // nothing to try.
        if (!bar->gambleButton().visible()) return;
        const Money with = balance(), without = with - drawn.at("game").at("winamount").get<Money>();
        // The answer is scripted before the panel opens. The guess is lost on purpose, so the
        // balance has to fall back by exactly the win.
        world.server.follow({.action = "playbonus", .outcome = "lose"});
        stakeWin();
        auto* panel = world.find<DoubleUpPanel>();
        must(panel, "the double-up that is offered after " + after + " doesn't open");
        tap(panel->choice());
        doubleUpEnds("lose", with, without);
    }

    // The player may stake a win again on a new deal. Here the player wins that deal, too.
    void stakeAgain(DoubleUpPanel& panel, DoubleUpJudge& judge) {
        Json dealt;
        // The new deal is captured by reference, so its reply must arrive during the tap below,
        // before `dealt` is read.
        world.server.follow({.action = "initbonus", .edit = [&](Json& sent) { dealt = sent.at("game"); }});
        must(world.tapPicture(spec.doubleUp.higher()->againButton.up.key), "the win can't be staked again");
        judge.dealtAgain(dealt);
        world.server.follow(
            {.action = "playbonus", .outcome = "win", .edit = [this](Json& sent) { guessed = sent.at("game"); }});
        tap(panel.choice());
        judge.answered(guessed);
    }

    // The player recognises a colour or suit only by the picture of its button: "btnRed", "btn_spade".
    void judgeChoices() const {
        // This local `table` hides the member of the same name, which holds the reply to "init".
        const auto* table = spec.doubleUp.guess();
        if (!table || table->guessesSide()) return;
        for (const slots::GuessPanelSpec::Choice& choice : table->choices) {
            const std::string_view button = choice.button.up.key;
            // Skips "btn_" or "btn". So "btnRed" gives 'R' and "btn_spade" gives 's', which must
            // equal the first letter of the response once it is in upper case.
            const char first = button[button.starts_with("btn_") ? 4 : 3];
            must(std::toupper(first) == choice.response[0],
                 std::string(button) + " bets on " + std::string(choice.response));
        }
        // The second character of a card is its suit. If the first choice bets on "R", a won guess
        // needs a heart or a diamond, and otherwise it needs one of the other suits.
        const char suit = textOf(field(guessed, "result", "card")).at(1);
        must((table->choices.front().response == "R") == (suit == 'H' || suit == 'D'),
             "the player wins by the other colour");
    }

    void takeDoubled(DoubleUpPanel& panel) {
        const Money worth = guessed.at("result").at("winamt");
        const auto shown = [&] { return std::ranges::count(textsIn(panel), world.written(worth)) > 0; };
        must(world.runUntil(shown, 10), "a won guess shows another win");
        // A game without a check of its own passes at once.
        const auto fits = [&] { return !checks.guessed || checks.guessed(panel, guessed); };
        must(world.runUntil(fits, 5), "a won guess isn't shown as it was drawn");
        savePicture("double-up won");
        // The tap itself is the condition. It is repeated while the button can't be reached and
        // ends with the first tap that succeeds.
        must(world.runUntil([&] { return world.stage.tap(panel.takeButton()); }, 10), "the win can't be taken");
    }

    void doubleUpEnds(const std::string& outcome, Money with, Money without) {
        must(world.runUntil([this] { return idle(); }, 120), "the double-up never ends");
        // A won double-up must leave more than the plain win would have. A lost one must take
        // exactly that win and nothing else.
        must(outcome == "win" ? balance() > with : balance() == without, "the double-up pays another amount");
        must(!world.find<DoubleUpPanel>(), "the double-up stays");
        settled("the double-up", balance());
        world.run(0.4);
    }

    // The first round of this double-up starts by itself, and the server refuses it here. The player only stops the
    // round.
    void multiply(const std::string& outcome) {
        playOut("win", [this] { return idle(); });
        const Money with = balance(), without = with - drawn.at("game").at("winamount").get<Money>();
        // The refusal must be scripted before the panel opens, because the first round sends its
        // request without a touch.
        world.server.follow({.action = "playbonus", .status = "error", .error = "service_unavailable"});
        stakeWin();
        savePicture("double-up opens");
        auto* panel = world.find<DoubleUpPanel>();
        must(panel, "the double-up doesn't open");
        world.run(2);
        confirm("a refused round");
        world.server.follow(
            {.action = "playbonus", .outcome = outcome, .edit = [this](Json& sent) { guessed = sent.at("game"); }});
        tap(panel->choice(1));
        world.run(1);
        // The refused round must not have cost anything, so the amount at stake is still the whole
        // win.
        must(textAt(*panel, spec.doubleUp.multiplier()->staked.at) == world.written(with - without),
             "the double-up shows another stake than the win");
        savePicture("double-up");
        tap(panel->choice(0));
        // Only a won round leaves something to take. After a lost one, the double-up must close by
        // itself.
        if (outcome == "win") {
            world.run(2);
            takeDoubled(*panel);
        }
        doubleUpEnds(outcome, with, without);
    }

    // After the last guess that the double-up allows, the client takes the win by itself. The server refuses that once.
    void doubleUpToItsLimit() {
        playOut("win", [this] { return idle() || slot->phase() == Phase::choosing; });
        const Money without = balance() - drawn.at("game").at("winamount").get<Money>();
        stakeWin();
        auto* panel = world.find<DoubleUpPanel>();
        must(panel, "the double-up doesn't open");
        DoubleUpJudge judge(visit, *panel, spec.doubleUp);
        judge.opened(drawn.at("game").at("winamount"));
        // This refusal is scripted first but used last. It waits for the client's own request to
        // collect, while the guesses below are answered in between.
        world.server.follow({.action = "collectmatch", .status = "error", .error = "service_unavailable"});
        Money worth = 0;
        for (int wins = 0; wins < spec.doubleUp.choices()->mostWins; ++wins) {
            // Alternates between the first two choices, so that a win doesn't depend on one
            // button.
            PictureButton& choice = panel->choice(wins % 2);
            must(world.runUntil([&] { return world.stage.reachable(choice); }, 10), "no further guess is offered");
            world.server.follow(
                {.action = "playbonus", .outcome = "win", .edit = [this](Json& sent) { guessed = sent.at("game"); }});
            tap(choice);
            // The amount replaces the earlier one and isn't added to it, as each reply names the
            // whole win so far. If `without` is 990 and the last reply says 320, the balance must
            // end at 1310.
            worth = guessed.at("result").at("winamt");
            judge.answered(guessed);
        }
        world.run(0.4);
        savePicture("double-up at its limit");
        world.run(2);
        confirm("a refused collection");
        // The refusal must bring back only the button that takes the win, not the guesses.
        must(!world.stage.reachable(panel->choice()), "a guess is offered beyond the limit");
        tap(panel->takeButton());
        must(world.runUntil([this] { return idle(); }, 120), "the double-up never ends");
        must(balance() == without + worth, "the double-up pays another amount at its limit");
        settled("the double-up at its limit", balance());
        world.run(0.4);
    }

    void automatic() {
        // Null marks a draw that hasn't been answered yet. The loop below uses this to notice when
        // the next spin has begun.
        Json draws[3];
        for (const char* outcome : {"lose", "win", "lose"})
            world.server.follow({.action = action("draw"), .outcome = outcome});
        for (Json& reply : draws) listen("draw", reply);
        const Money before = balance();
        std::optional<SlotJudge> judge;
        int begun = 0;
        tap(bar->button(Role::automatic));
        // Runs on each try of the wait. When a new reply is there, the judge of the spin before
        // gives its verdict and a new one takes over; otherwise the current judge goes on
        // watching.
        const auto plays = [&] {
            if (begun < 3 && !draws[begun].is_null()) {
                if (judge) judge->verdict();
                const Json& reply = draws[begun++];
                const Money won = reply.at("game").at("winamount");
                world.heard.clear();
                // Works back to the balance before the spin, because the server has already booked
                // both bet and win. With 1030 now, a win of 40 and a bet of 10, it was 1000.
                judge.emplace(visit, *slot, bet, table, reply, balance() - won + bet.total, won, "automatic play");
            }
            if (judge) judge->watch();
            return begun == 3;
        };
        must(world.runUntil(plays, 120), "automatic play doesn't go on");
        // AUTO is switched off during the third spin. That spin may still finish, but no fourth
        // may follow.
        world.run(0.1);
        tap(bar->button(Role::automatic));
        must(world.runUntil([this] { return idle(); }, 60), "automatic play never ends");
        // Leaves time for an unwanted spin to start. It would cost another bet and so break the
        // sum below.
        world.run(3);
        const Money won = draws[1].at("game").at("winamount");
        // Three bets are paid, and only the second draw wins. From 1000 with a bet of 10 and a win
        // of 40, that gives 1010.
        must(balance() == before - 3 * bet.total + won, "automatic play goes on after it was switched off");
        settled("automatic play", balance());
    }

    // A wild that covers a reel but has won nothing stays for a moment. AUTO must not start a spin during that time.
    void automaticAfterWild() {
        const Money before = balance();
        draw("lose-wild");
        must(world.runUntil([this] { return slot->playfield().frames.covers(slots::middleReel); }, 10),
             "no reel turns wild");
        world.run(0.6);
        savePicture("wild");
        // The stage is tapped directly, since tap() would fail the visit if the button were out of
        // reach. Here it may well be, as long as no second bet is paid.
        world.stage.tap(bar->button(Role::automatic));
        world.run(5);
        must(idle() && balance() == before - bet.total, "AUTO starts a spin while a wild reel stands");
    }

    // Leaves the game as if the server had ended the visit. If the outcome brings a bonus stage or free games, this
    // happens in the middle of them.
    void leave(const std::string& outcome) {
        draw(outcome);
        // The result of the wait isn't checked. It ends at the first button, at the first free
        // game or, for a plain win, when the game is idle.
        world.runUntil([this] { return idle() || firstButton(*slot) || slot->playfield().round.inFree; }, 60);
        if (outcome == "twister")
            must(world.runUntil([this] { return world.find<Twisters>(); }, 60), "no twister flies");
        // watchRounds() uses nodes of the game, so it must stop before they go away.
        world.afterTick = {};
        backToLobby();
        // Gives timers and sounds of the game the time to show up in the lobby, if they have
        // outlived it.
        world.run(5);
        must(!world.find<ControlBar>(), "the game goes on after the player has left");
        for (const slots::Cue& cue : spec.cues)
            must(!cue.music || !assets.soundManager.isBgSndPlaying(cue.sound),
                 "the game's music is heard in the lobby");
        must(global.credit == balance(), "the lobby knows another balance than the server");
    }

    // The server refuses the player's choice, so the player leaves. When the player comes back, the choice must have
    // been made, and its win paid.
    void leaveBeforeChoosing() {
        draw("choice");
        must(world.runUntil([this] { return firstButton(*slot); }, 60), "no choice is offered");
        // Only the first attempt is refused. The button must then be on offer again, and the
        // player leaves without touching it.
        world.server.follow({.action = action("choose"), .status = "error", .error = "service_unavailable"});
        tap(*firstButton(*slot));
        confirm("a refused choice");
        must(firstButton(*slot), "a refused choice can't be made again");
        const Money before = balance();
        world.afterTick = {};
        must(world.tapPicture(Enviroment::brand().skins->header->back.up.key), "a refused choice can't be left");
        world.run(2);
        // Opening the game again also renews the pointers to its nodes and sets the hook that was
        // cleared above.
        open();
        // The balance was noted before the player left, so the growth can only come from the
        // choice that was still open.
        must(balance() > before, "a choice that was left open isn't paid");
    }

    // ---- a round

    // Music for free games or for a bonus must end with them, unless the game's record lets it play until the next
    // spin.
    void judgeMusic() const {
        // Only a game with a cue for the end of free games promises to end that music. Without
        // one, the music may go on.
        if (std::ranges::count(spec.cues, slots::Event::freeOver, &slots::Cue::event) == 0) return;
        for (const auto& channel : Mixer::ofDevice().playing()) {
            const std::string& name = channel->pcm->name;
            const bool usual = name.find("free") == name.npos && name.find("bonus") == name.npos;
            must(usual || !assets.soundManager.isBgSndPlaying(name), name + " goes on after what it is named for");
        }
    }

    // Starts one spin and returns the judge that has to watch it. The caller must call watch()
    // while the round runs and verdict() at its end.
    SlotJudge draw(const std::string& outcome) {
        const Money before = balance();
        world.server.follow({.action = action("draw"), .outcome = outcome});
        // listen() also empties `drawn`, so a reply of an earlier spin can't pass for this one
        // below.
        listen("draw", drawn);
        world.heard.clear();
        for (const Money stake : {bet.stake, bet.total})
            must(world.sees(world.written(stake), in(*bar)),
                 outcome + ": the bar doesn't show the stake of " + world.written(stake));
        // The music is judged just before the next spin, the latest moment by which that of the
        // last round must be gone.
        judgeMusic();
        tap(bar->button(Role::spin));
        must(drawn.contains("game"), outcome + " isn't drawn");
        // The server's balance may already include the win, but the header must not give it away
        // while the reels turn.
        must(header->getCredit() == before - bet.total, outcome + ": the header doesn't show the balance less the bet");
        // The win is the change in the balance with the bet added back. From 1000 to 1030 with a
        // bet of 10, it is 40.
        return {visit, *slot, bet, table, drawn, before, balance() - before + bet.total, outcome};
    }

    void playOut(const std::string& outcome, const std::function<bool()>& over) {
        constexpr int patience = 50;  // ticks before a button is touched
        // The balance once the bet is paid. Whatever the server holds beyond it is what this round
        // has won so far.
        const Money paidFrom = balance() - bet.total;
        SlotJudge judge = draw(outcome);
        Json choice;
        // Only free games may ask for a choice, and `drawn` tells whether they come. In other
        // rounds, this listener would be left over for a later one.
        if (drawn.at("game").at("bonus") == "freegame") listen("choose", choice);
        int waited = 0, winning = 0, ending = 0;
        const int least =
            // While an item is shown as a prize, the controls work before the wins are shown.
            outcome.ends_with("item") ? 12 * 60 : 0;
        // A button that still waits keeps the round open even if `over` is already true.
        for (int ticks = 0; !over() || firstButton(*slot) || ticks < least; ++ticks) {
            must(ticks < 900 * 60, outcome + " never ends");
            world.run(tick);
            if (!choice.is_null()) {
                // Empties `choice` while handing it over, so one reply is reported and counted
                // only once.
                judge.chose(std::exchange(choice, {}), balance() - paidFrom);
                ++choices;
            }
            judge.watch();
            if (ticks == 35) savePicture("turning");
            // Counts the ticks in a row in which cells are framed and the win field isn't 0. Any
            // tick without both starts the count again.
            winning =
                slot->playfield().frames.markedCells().empty() || amountIn(bar->shownWin()) == 0 ? 0 : winning + 1;
            if (winning == 15 && outcome == "win") savePicture("win");
            const bool covered = slot->playfield().frames.covers(slots::middleReel);
            if (winning == (covered ? 45 : 20) && judge.showsFreeWin()) {  // a wild that covers a reel unfolds slowly
                savePicture("free game");
                if (covered) savePicture("covered reel");
            }
            if (const Round& round = slot->playfield().round; round.showsFollowUp() && !round.inFree)
                savePicture("replay");
            // after() stands first in the condition so that it is called in every tick. Behind a
            // test that may fail, it would miss ticks, and its count would be wrong.
            if (after<RevealStage>(3 * patience) && !slot->playfield().round.bonusOwed) savePicture("stage");
            if (after<Twisters>(30)) savePicture("twister");
            if (after<RunningLight>(600)) savePicture("running light");
            if (after<Gate>(40)) savePicture("gate");
            if (after<AwardMarks>(60)) savePicture("all same");
            if (after<AwardSign>(60)) savePicture("award");
            if (outcome == "end-amount" && slot->playfield().round.total == balance() - paidFrom && ++ending == 20)
                savePicture("end amount");
            if (checks.scene && after(checks.scene, "scene", checks.pictureAfter)) savePicture("scene");
            if (after<ReelPick>(patience + 20)) savePicture("picks");
            if (after<jackpotAnimation>(90)) savePicture("jackpot");
            // One tick short of the patience, so the picture is taken before a button of the
            // overlay is tapped and closes it.
            if (after<TotalWin>(patience - 1)) savePicture("total");
            if (after<jackpotprizeAnimation>(patience - 1)) savePicture("prize");

            PictureButton* button = firstButton(*slot);
            // If the game waits for a decision and shows no other button, the player takes the
            // win. A caller whose `over` accepts this phase stops before that.
            if (!button && slot->phase() == Phase::choosing && !over()) button = &bar->collectButton();
            waited = button ? waited + 1 : 0;
            if (waited < patience) continue;
            // Takes up to five pictures of bonus stages, all from the first outcome that brings
            // one.
            if (slot->playfield().round.bonusOwed && touches < 5 && (touches == 0 || pictured == outcome))
                pictured = outcome, savePicture("bonus " + std::to_string(++touches));
            // `waited` is kept when a tap fails, so the next tick tries again without a new wait.
            if (!world.stage.tap(*button)) continue;
            waited = 0;
            if (dynamic_cast<RevealStage*>(button->parent())) judge.touched(*button);
        }
        judge.verdict();
        // The picture is taken while the won lines are still shown.
        if (outcome == "win" && !taken.contains(outcome)) world.run(0.5), savePicture(outcome);
    }

    void settled(const std::string& what, Money shown) {
        must(global.credit == balance(), what + ": the client knows another balance than the server");
        must(header->getCredit() == shown, what + ": the header shows another balance");
        must(!world.find<jackpotAnimation>() && !world.find<TotalWin>(), what + ": an overlay stays");
    }

    // ---- eyes and fingers

    std::string action(const char* verb) const { return verb + std::string(spec.module); }
    // In a game with levels, the level says how many stakes a bet costs; in any other, each line costs one.
    void betOn(int lines, Money stake) {
        // With 20 lines and a stake of 5, the total is 100. If the game has levels and the current
        // one costs 40, it is 200 for any number of lines. `table` must have been filled before.
        const Json& costs = field(table, "game", "betrow");
        const Money stakes = costs.is_null() ? lines : numberOf(costs.at(std::to_string(bet.level)));
        bet = {lines, stake, stake * stakes, bet.level};
    }
    // The phase alone isn't enough, since the controls may still be off. The button that raises
    // the bet stands for all of them.
    bool idle() const { return slot->phase() == Phase::idle && bar->button(Role::betPlus).touchable(); }
    Money balance() const { return world.balance(visit.screen); }

    void listen(const char* verb, Json& reply) {
        // The reply is written through a reference when the answer comes, so the caller's variable
        // must live until then.
        reply = {};
        world.server.follow({.action = action(verb), .edit = [&reply](Json& sent) { reply = sent; }});
    }

    void savePicture(const std::string& moment) {
        if (taken.insert(moment).second) visit.savePicture(moment);
    }

    // Whether an overlay of this class has been there for exactly `ticks` ticks.
    template <class Overlay>
    bool after(int ticks) {
        return after([](const Node& node) { return dynamic_cast<const Overlay*>(&node) != nullptr; },
                     typeid(Overlay).name(), ticks);
    }
    // Counts ticks only if it is called exactly once per tick for each name. It returns true in a
    // single tick of each appearance, and the count starts again when the overlay goes. The names
    // are kept as views, so their text must outlive `ages`.
    bool after(bool (*isIt)(const Node&), std::string_view name, int ticks) {
        const bool there = std::ranges::any_of(slot->children(), [&](const auto& child) { return isIt(*child); });
        int& age = ages[name];
        age = there ? age + 1 : 0;
        return age == ticks;
    }

    // A control that has just appeared may ignore taps for a moment.
    void tap(Node& node) {
        // The result of this wait is ignored, because the tap below fails with a message if the
        // control is still out of reach.
        world.runUntil([&] { return world.stage.reachable(node); }, 1);
        must(world.stage.tap(node), "a control can't be reached");
        world.run(0.1);
    }

    void confirm(const std::string& what) {
        world.run(0.5);
        auto* message = world.find<Alert>();
        must(message, "no message reports " + what);
        tap(message->button(0));
        world.run(0.5);
    }

    // The first button outside the bar and the header that works now. The topmost nodes are searched first.
    PictureButton* firstButton(Node& node) const {
        if (!node.visible() || !node.touchable() || &node == bar || &node == header) return nullptr;
        if (auto* button = dynamic_cast<PictureButton*>(&node)) return button;
        std::vector<PictureButton*> found;
        for (const auto& child : node.children())
            if (PictureButton* button = firstButton(*child)) found.push_back(button);
        // Must come before the comparison below. A game without choices would otherwise match an
        // empty list and divide by zero.
        if (found.empty()) return nullptr;
        // As many buttons as the game has choices means that the choice is on offer. With three
        // choices, and four already made, the button at index 1 is taken.
        if (found.size() == machine.choices().size()) return found[choices % found.size()];
        // Later children lie on top, so the last one found is taken in the slot itself and on a
        // reveal stage. Elsewhere, the first one is taken.
        return &node == slot || dynamic_cast<RevealStage*>(&node) ? found.back() : found.front();
    }

    Visit& visit;
    World& world;
    const standin::SlotMachine& machine;
    const slots::SlotSpec& spec;
    // Members are initialised in the order of their declaration. This one needs `spec`, which
    // needs `machine`, so the three must stay in this order.
    const GameChecks& checks = gameChecksOf(spec.id);
    // These three point to nodes that the visit doesn't own. They are null until open() and
    // mustn't be used once the game has been left.
    Slot* slot = nullptr;
    ControlBar* bar = nullptr;
    game_header* header = nullptr;

    Json table, drawn, guessed;  // the replies as the server sent them
    SlotBet bet{};
    std::set<std::string> taken;
    std::string pictured;  // the outcome whose bonus stage gets a picture before each of the first touches
    int touches = 0;
    std::size_t choices = 0;  // how many choices were made
    std::map<std::string_view, int> ages;

    Phase lastPhase = Phase::idle;
    // Both carry what they have seen from one tick to the next, so watchRounds() must feed them
    // without a gap.
    PanelCheck taking, totals;
};

}  // namespace

// The object lives only for this call, while the world's hook refers to it. play() therefore has
// to end with leave(), which clears the hook.
void visitSlot(Visit& visit) { SlotVisit(visit).play(); }
