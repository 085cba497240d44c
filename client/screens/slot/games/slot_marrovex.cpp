// Two stars win a respin. With three stars the player chooses a pilot. A gate closes and opens, and the pilot flies in
// and leads the free games. The server plays these games as soon as the player's choice arrives.
#include "records/slots/games/slot_marrovex.h"

#include "client/global.h"
#include "client/manager/apiManager.h"
#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/games/slot_marrovex_FreeChoise.h"
#include "client/widget/slot/games/slot_marrovex_Man.h"
#include "client/widget/slot/games/slot_marrovex_WildMovieList.h"
#include "client/widget/slot/Gate.h"

#include <algorithm>

namespace marrovex = slots::marrovex;

class slot_marrovexScreen : public Slot {
public:
    using Slot::Slot;

private:
    using Pilot = marrovex::Pilot;
    static constexpr double stepSeconds = 3;  // before the choice, before a respin lands, after a game without a win
    static constexpr double sumSeconds = 0.4;
    static constexpr double shutSeconds = 1.5, openSeconds = 2;  // of the gate

    struct Wild {
        slots::Cell cell;
        int games;  // the number of games for which the wild stays
    };
    static const std::vector<Wild>& wildsOf(const slots::DrawResult& result) {
        return result.own.as<std::vector<Wild>>();
    }

    // ---- reading

    std::string reelSet(const Json& entry, bool free) override { return slots::namedSet(entry, spec, free); }

    bool decodeOwn(const Json& entry, slots::DrawResult& result) override {
        const Json& data = field(entry, "bonusdata");
        if (result.bonus == marrovex::respin) {
            const Json& listed = listOf(field(entry, "freespindata"));
            const Json& first = listed.empty() ? listed : listed[0];
            auto respin = slots::decodeEntry(first, spec, setup(), reelSet(first, true));
            if (!respin) return false;
            result.freeGames.push_back(std::move(*respin));  // so the header hides its win until it has turned
            result.freeSpins = 0;
        }
        if (result.bonus != marrovex::respin && result.bonus != marrovex::freeGame) result.bonus.clear();
        result.multiplier = slots::countOf(field(data, "multiplier"));
        result.own = wildsIn(data);
        return true;
    }

    // With a respin, the server lists the numbers of the cells with wilds, counted row by row from 0. For free games it
    // sends a list for each column, which says for each row how many games a wild stays there. Values that can't be
    // read are skipped.
    std::vector<Wild> wildsIn(const Json& data) const {
        std::vector<Wild> wilds;
        const int columns = spec.grid.columns;
        for (const Json& listed : listOf(data))
            if (const Money cell = numberOf(listed, -1); cell >= 0 && cell < columns * spec.grid.rows)
                wilds.push_back({slots::cellOf(spec.grid, int(cell)), 1});
        for (int column = 1; column <= columns; ++column) {
            const Json &locked = listOf(field(data, "wildlock")), &thrown = field(data, "wildposition");
            const auto place = std::size_t(column - 1);
            const Json& games = listOf(place < locked.size() ? locked[place] : field(thrown, std::to_string(column)));
            for (int row = 1; row <= std::min(spec.grid.rows, int(games.size())); ++row)
                if (const int stays = slots::countOf(games[std::size_t(row - 1)]); stays > 0)
                    wilds.push_back({{column, row}, stays});
        }
        return wilds;
    }

    // ---- the scene

    void furnish() override {
        for (const Pilot& pilot : marrovex::pilots) {
            Node& back = add(std::make_unique<Node>(), &playfield().reels);
            putArt(back, pilot.back, {playArea.x, playArea.y});
            backs.push_back(&back);
        }
        showBack(nullptr);
        const auto addLamps = [this](const ClipArt& clip) {
            Node& over = add(std::make_unique<Node>(), &playfield().reels);
            put(over, clip, {marrovex::lampsAt.x, marrovex::lampsAt.y, clip.size.width, clip.size.height},
                over.scope().clock());
            return &over;
        };
        lamps = addLamps(marrovex::lamps);
        wonLamps = addLamps(marrovex::wonLamps);
        wonLamps->visible(false);
        wildCovers = &add(std::make_unique<slot_marrovex_WildMovieList>(playfield().reels), &playfield().bar);
        for (const Caption& caption : {marrovex::linesLeft, marrovex::linesRight})
            lineCounts.push_back(&put(*this, caption, ""));
        multiplierText = &put(*this, marrovex::multiplier, "");
        guide().raise();
    }

    void showStake() override {
        Slot::showStake();
        for (Text* count : lineCounts) count->text(std::to_string(setup().lines));
    }

    void showBack(const Pilot* of) {
        for (std::size_t i = 0; i < backs.size(); ++i) backs[i]->visible(&marrovex::pilots[i] == of);
    }

    void reelsStart() override {
        lightUp(false);
        if (respinning) return;
        inFree() && leads("brastel") ? wildCovers->freeGameOver() : wildCovers->remove();
    }

    void showWins(Done done) override {
        Slot::showWins([this, done = std::move(done)] {
            int stars = 0;
            for (const slots::Column& column : round.shown->window)
                stars += column.count(spec.scatterCode, spec.grid.rows);
            lightUp(!round.shown->wins.empty() && stars < 3);
            if (chooses()) freeGames->showOwed();
            done();
        });
    }

    void lightUp(bool won) {
        lamps->visible(!won);
        wonLamps->visible(won);
    }

    // One second after a win is shown, the player can change the stake. The won lines are still shown one after the
    // other.
    void handOver() override {
        Slot::handOver();
        if (mode() == Mode::automatic) return;
        after(1, [this] {
            lightUp(false);
            restartGame();
        });
    }

    // ---- wilds and multipliers

    bool leads(std::string_view set) const { return pilot && pilot->set == set; }

    // The pilot Corrindane shoots his beams while the reels still turn, the other pilots when the reels have stopped.
    void land(const slots::DrawResult& result, Done done) override {
        if (inFree() && leads("corrindane")) shootWilds(wildsOf(result));
        Slot::land(result, std::move(done));
    }

    void beforeWins(Done done) override {
        if (winsRespin()) announceRespin();
        if (inFree() && leads("brastel")) shootWilds(wildsOf(*round.shown));
        const Area& at = marrovex::multiplier.at;
        if (inFree() && leads("dessavell"))
            shoot({{{at.x + at.width / 2, at.y + at.height / 2},
                    [this] { multiplierText->text("x" + std::to_string(round.shown->multiplier)); }}});
        done();
    }

    void shootWilds(const std::vector<Wild>& wilds) {
        std::vector<slot_marrovex_Man::Shot> shots;
        for (const Wild& wild : wilds) {
            if (wildCovers->has(wild.cell)) continue;
            const Area at = playfield().reels.cell(wild.cell);
            shots.push_back({{at.x + at.width / 2, at.y + at.height / 2},
                             [this, wild] { wildCovers->addManMovie(wild.cell, pilot->wild, wild.games); }});
        }
        shoot(std::move(shots));
    }

    // The won lines are shown while the pilot's beams still fly; only the next game waits for them.
    void shoot(std::vector<slot_marrovex_Man::Shot> shots) {
        shooting = true;
        pilotFigure->playShoot(std::move(shots), [this] {
            shooting = false;
            if (const Done waits = std::exchange(afterShots, {})) waits();
        });
    }

    void whenShot(Done done) { shooting ? void(afterShots = std::move(done)) : done(); }

    // ---- the steps of a round

    bool winsRespin() const { return round.shown->bonus == marrovex::respin; }
    bool chooses() const { return round.shown->bonus == marrovex::freeGame; }

    void showFirstPass(Done done) override {
        const bool nothing = (inFree() || respinning) && round.shown->wins.empty();
        if (!chooses() && !nothing) return Slot::showFirstPass(std::move(done));
        playfield().wins.cycle([] {});
        after(stepSeconds, std::move(done));
    }

    // The win that came with a respin is first counted into the win field.
    void collect(Done done) override {
        winsRespin() ? freeGames->fillTotalBy(marrovex::intoWinField, std::move(done)) : Slot::collect(std::move(done));
    }

    // After a respin the sum stays in the win field for a moment.
    void fillTotal(Done done) override {
        freeGames->fillTotalBy(marrovex::intoWinField, [this, done = std::move(done)] {
            respinning ? after(sumSeconds, done) : whenShot(done);
        });
    }

    void playBonus(Done done) override {
        if (round.shown->bonus == marrovex::respin) return playRespin(std::move(done));
        choicePanel = &make<slot_marrovex_FreeChoise>(
            [this, done = std::move(done)](const Pilot& chosen) { choose(chosen, done); });
    }

    void payBonus(Done done) override {
        if (round.shown->bonus != marrovex::respin) return done();
        round.winsGoToTotal = false;
        payFromWinField(round.total, std::move(done));
    }

    // ---- the respin

    void announceRespin() {
        const auto& wilds = wildsOf(*round.shown);
        for (std::size_t i = 0; i < std::min(wilds.size(), std::size(marrovex::pilots)); ++i)
            wildCovers->addManMovie(wilds[i].cell, marrovex::pilots[i].wild, 1);
        const slots::FreeCounterSpec::Sign& sign = spec.free.counter.games;
        const Art& art = marrovex::respinBanner;
        const Spot middle{sign.at.x + art.width / 2., sign.at.y + art.height / 2.};
        banner =
            &add(std::make_unique<Node>(), multiplierText);  // beneath the overlay of a prize that came with the respin
        banner->touchable(false);
        banner->pivot(middle.x, middle.y);
        banner->at(middle.x, middle.y);
        putArt(*banner, art, sign.at);
        put(*banner, sign.number, std::to_string(round.shown->freeGames.size()));
        popIn(*banner, 0.5);
    }

    void playRespin(Done done) {
        playEffect(marrovex::respinGoSound);
        playEffect(marrovex::respinSound);
        respinning = true;
        play(
            round.shown->freeGames, stepSeconds, [](int) { return true; },
            [this, done = std::move(done)] {
                respinning = false;
                if (banner) std::exchange(banner, nullptr)->dispose();
                done();
            });
    }

    // ---- the choice

    void choose(const Pilot& chosen, Done done) {
        cues.cue(slots::Event::click);
        const auto open = [this](bool on) {
            choicePanel->offer(on);
            letLeave({.byHimself = on});
        };
        const auto heard = [this, open, done](const Json& reply) {
            if (succeeded(reply)) {
                const bool read = readChoice(reply);
                if (read) after(0, [this, done] { enterGate(done); });
                return read;
            }
            field(reply, "error") == "invalid_action" ? leaveChoice(done) : open(true);
            return true;
        };
        cashier.ask(module, "choose" + module,
                    {{"gameid", gameID}, {"matchid", round.draw.matchId}, {"choice", chosen.set}},
                    {.onSent = [open] { open(false); },
                     .onReply = heard,
                     .onUnsure = [open] { open(true); },
                     .onLost = [this, done](const Json&) { leaveChoice(done); }});
    }

    // The reply may contain an earlier choice of the player, if the reply to that choice was lost.
    bool readChoice(const Json& reply) {
        const Json& game = field(reply, "game");
        const std::string set = textOf(field(game, "bonus"));
        const auto found = std::ranges::find(marrovex::pilots, set, &Pilot::set);
        std::vector<slots::DrawResult> games;
        for (const Json& listed : field(game, "freespindata")) {
            auto result = slots::decodeEntry(listed, spec, setup(), set);
            if (!result || !decodeOwn(listed, *result)) return false;
            games.push_back(std::move(*result));
        }
        if (found == std::end(marrovex::pilots) || games.empty()) return false;
        pilot = &*found;
        round.awarded = slots::countOf(field(game, "freespin"));
        round.draw.freeTotal = slots::freeTotalIn(game, games);
        round.draw.freeGames = std::move(games);
        header->hide(round.draw.amount + round.draw.freeTotal);
        return true;
    }

    // The free games aren't shown, because the server has played and paid them without the player.
    void leaveChoice(Done done) {
        std::exchange(choicePanel, nullptr)->dispose();
        header->hide(0);
        round.winsGoToTotal = false;
        playfield().bar.win(0);
        done();
    }

    // ---- the gate

    void shutGate(std::function<void(Gate&)> shut) {
        const auto& [foot, head, bolt] = std::tie(pilot->gateFoot, pilot->gateHead, pilot->gateBolt);
        auto& gate = make<Gate>(std::vector<Gate::Part>{{foot, {0, 640}, {0, 640. - foot.height}, 0.2, linear},
                                                        {head, {0, -600}, {0, playArea.y}, 0.2, quadOut, 0.2},
                                                        {bolt, {300, -600}, {300, playArea.y}, 0.15, linear, 0.4}});
        playEffect(marrovex::doorSound);
        gate.close([this, &gate, shut = std::move(shut)] {
            flash(gate);
            shut(gate);
        });
    }

    void flash(Gate& gate) {
        const auto [width, height] = marrovex::spark.size;
        Clip& spark = put(gate, marrovex::spark, {480 - width / 2, 200, width, height}, gate.scope().clock());
        spark.loops(false);
        spark.complete.connect(spark.scope(), [&spark] { spark.dispose(); });
        Image& glow = putArt(gate, marrovex::glow, {playArea.x, playArea.y});
        glow.size(playArea.width, playArea.height);
        gate.scope().clock().tween(glow, shutSeconds, {{Property::alpha, 0}}, {.ease = linear});
    }

    void openGate(Gate& gate, Done open) {
        playEffect(marrovex::doorOpenSound);
        gate.open(openSeconds, std::move(open), linear);
    }

    void enterGate(Done done) {
        shutGate([this, done = std::move(done)](Gate& gate) {
            showBack(pilot);
            std::exchange(choicePanel, nullptr)->dispose();
            after(shutSeconds, [this, &gate, done] { openGate(gate, [this, done] { flyDown(done); }); });
        });
    }

    void flyDown(Done done) {
        playEffect(marrovex::flyDownSound);
        pilotFigure = &make<slot_marrovex_Man>(*pilot);
        pilotFigure->playFlyDown(std::move(done));
        freeGameStarts();
        openFree([] {});
    }

    void freeGameStarts() override {
        if (inFree()) freeGames->showRemaining(1);  // the number includes the game that starts
        if (leads("dessavell")) multiplierText->text("x1");
    }

    void closeFree(Done done) override {
        if (!pilotFigure) return Slot::closeFree(std::move(done));
        pilotFigure->playFlyOut([this, done = std::move(done)] {
            multiplierText->text("");
            shutGate([this, done](Gate& gate) {
                showBack(nullptr);
                wildCovers->remove();
                std::exchange(pilotFigure, nullptr)->dispose();
                pilot = nullptr;
                Slot::closeFree([this, &gate, done] {
                    openGate(gate, [] {});
                    done();
                });
            });
        });
    }

    const Pilot* pilot = nullptr;  // the pilot who leads the free games
    std::vector<Node*> backs;
    std::vector<Text*> lineCounts;
    Node *lamps = nullptr, *wonLamps = nullptr, *banner = nullptr;
    Text* multiplierText = nullptr;                     // shows the multiplier
    slot_marrovex_WildMovieList* wildCovers = nullptr;  // the wilds that stay on their cells for some games
    slot_marrovex_FreeChoise* choicePanel = nullptr;
    slot_marrovex_Man* pilotFigure = nullptr;
    bool respinning = false, shooting = false;
    Done afterShots;
};

extern const SlotMaker slot_marrovex = slotOf<slot_marrovexScreen>;
