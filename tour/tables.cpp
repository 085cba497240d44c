// The betting tables: each plays through all that a round may bring.
#include "client/gameInfo.h"
#include "client/global.h"
#include "client/screens/casino/BetTable.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "client/widget/lobby/enterGame.h"
#include "tour/Visit.h"

#include <cmath>

using namespace tables;

namespace {

class TableVisit {
public:
    explicit TableVisit(Visit& visit) : visit(visit), world(visit.world) {}

    void play() {
        enter("rules");
        pages();
        withoutBets();
        severalBets();
        round("win", "8");
        place("single_8", 3);
        place("even", 2);
        round("loss", "lose");
        refusal();
        rebetAndClear();
        limit();
        press("rebet");
        round("prize", "item");
        if (tables::find(visit.screen)->halfBackOnZero) zero();
        returnInMidRound();
    }

private:
    void enter(std::string_view moment) {
        enterGame(GameItem({{"gameid", visit.screen}, {"type", "singleplayer"}, {"multiplier", 1}}));
        visit.must(world.runUntil([&] { return world.find<RulesGuide>() != nullptr; }, 60), "it doesn't open");
        world.run(0.5);
        visit.shot(moment);
    }

    void pages() {
        for (int page = 2; page <= 6; ++page) {
            visit.must(world.tapPicture("btn_right"), "the rules can't be turned");
            visit.shot("rules " + std::to_string(page));
        }
        startPlaying();
        visit.shot("open");
    }

    void startPlaying() {
        visit.must(world.tapPicture("btn_return"), "the rules can't be closed");
        visit.must(betting(), "betting doesn't open");
    }

    void withoutBets() {
        world.tap(langTranslate("spin"));
        visit.must(betting(), "it spins without bets");
    }

    void severalBets() {
        for (const auto& [area, chips] : {std::pair{"single_8", 5}, {"corner_4", 2}, {"split_h_5", 1}, {"column_2", 3},
                                          {"single_0", 1}, {"red", 9}, {"black", 1}})
            place(area, chips);
        visit.must(shown() < balance(), "the header still holds the stakes");
        visit.shot("bets");
    }

    void refusal() {
        place("red", 1);
        world.server.play({.action = "drawroulette", .status = "error", .error = "invalid_params"});
        press("spin");
        world.run(1);
        visit.shot("refused");
        visit.must(world.tap("OK"), "the message can't be closed");
        visit.must(betting() && shown() == balance(), "a refused draw keeps the stakes");
    }

    void rebetAndClear() {
        press("rebet");
        visit.must(shown() < balance(), "REBET places nothing");
        hold("red");
        visit.shot("held");
        press("clear");
        visit.must(shown() == balance(), "CLEAR leaves bets");
    }

    // The largest chip, again and again.
    void limit() {
        world.tapPicture("chip_green");
        world.run(0.6);
        visit.shot("tray");
        visit.must(world.tapPicture("chip_sky"), "the tray doesn't open");
        place("single_8", 2);
        const Money once = balance() - shown();
        place("single_8", 1);
        visit.must(once > 0 && once == balance() - shown(), "a full field takes more chips");
        visit.shot("limit");
        press("clear");
    }

    void zero() {
        press("rebet");
        round("zero", "0");
    }

    void returnInMidRound() {
        press("rebet");
        press("spin");
        world.run(5);
        backToLobby();
        world.run(2);
        visit.must(world.screen() == "lobby_tolvane", "the lobby doesn't come back");
        enter("again");
        startPlaying();
        visit.must(shown() == balance(), "a round that was left is missing from the balance");
    }

    // Takes a picture each second.
    void round(const std::string& name, const std::string& outcome) {
        world.server.play({.action = "drawroulette", .outcome = outcome});
        press("spin");
        visit.must(!betting(), "SPIN does nothing");
        int seconds = 0;
        for (; !betting() && seconds < 60; ++seconds) {
            visit.shot(name + " " + std::to_string(seconds));
            world.run(1);
        }
        visit.must(betting(), name + " never ends");
        visit.must(shown() == balance(), "after " + name + " the header shows another balance");
        if (auto* prize = world.find<jackpotprizeAnimation>()) {
            visit.shot(name);
            prize->dispose();
        }
    }

    void place(std::string_view area, int chips) {
        for (; chips > 0; --chips) {
            touch(area);
            world.run(0.05);
            world.stage.release();
            world.run(0.2);
        }
    }

    void hold(std::string_view area) {
        touch(area);
        world.run(0.5);
        world.stage.release();
        visit.must(world.find<BetAreas>()->find(area)->bet.empty(), "holding takes no chips back");
    }

    void touch(std::string_view area) {
        const Rect box = world.find<BetAreas>()->find(area)->bounds();
        world.stage.press({box.x + box.width / 2, box.y + box.height / 2});
    }

    void press(std::string_view key) {
        visit.must(world.tap(langTranslate(key)), std::string(key) + " is out of reach");
    }

    bool betting() const {
        const auto* areas = world.find<BetAreas>();
        return areas && areas->touchable();
    }
    Money shown() const { return world.find<game_header>()->getCredit(); }
    Money balance() const { return world.server.ledger().balance("player mira"); }

    Visit& visit;
    World& world;
};

}  // namespace

void visitTable(Visit& visit) {
    visit.login();
    TableVisit(visit).play();
}
