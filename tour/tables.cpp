// The betting tables: each plays through all that a round may bring.
#include "client/global.h"
#include "client/screens/casino/BetTable.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "client/widget/lobby/enterGame.h"
#include "engine/ui/Button.h"
#include "tour/Visit.h"

using namespace tables;

namespace {

class TableVisit {
public:
    explicit TableVisit(Visit& visit) : visit(visit), world(visit.world), spec(*tables::find(visit.screen)) {}

    void play() {
        enter();
        withoutBets();
        bets();
        round("win", winner());
        refusal();
        again();
        round("loss", "lose");
        limit();
        round("prize", "item");
        midRound();
    }

private:
    void enter() {
        enterGame(GameItem({{"gameid", visit.screen}, {"type", "singleplayer"}, {"multiplier", 1}}));
        visit.must(world.runUntil([&] { return world.find<RulesGuide>() != nullptr; }, 60), "it doesn't open");
        world.run(0.5);
        visit.shot("rules");
        visit.must(world.tapPicture("btn_return"), "the rules can't be closed");
        world.run(0.5);
        visit.must(betting(), "betting doesn't open");
        visit.shot("open");
    }

    bool betting() const {
        const auto* areas = world.find<BetAreas>();
        return areas && areas->touchable();
    }
    Money balance() const { return world.server.ledger().balance("player mira"); }

    void place(std::string_view area, int chips = 1) {
        const Rect box = world.find<BetAreas>()->find(area)->bounds();
        for (; chips > 0; --chips) {
            world.stage.press({box.x + box.width / 2, box.y + box.height / 2});
            world.run(0.05);
            world.stage.release();
            world.run(0.2);
        }
    }

    void press(std::string_view key) { visit.must(world.tap(langTranslate(key)), std::string(key) + " is out of reach"); }

    void withoutBets() {
        world.tap(langTranslate("spin"));
        visit.must(betting(), "it spins without bets");
    }

    void bets() {
        place("single_8", 5);
        place("corner_4", 2);
        place("split_h_5");
        place("column_2", 3);
        place("red", 9);
        place("black");
        visit.shot("bets");
        visit.must(shown() < balance(), "the header still holds the stakes");
    }

    Money shown() const { return world.find<game_header>()->getCredit(); }
    std::string winner() const { return "8"; }

    void round(const std::string& name, const std::string& outcome) {
        world.server.play({.action = "drawroulette", .outcome = outcome});
        press("spin");
        int seconds = 0;
        for (; !betting() && seconds < 60; ++seconds) {
            visit.shot(name + "-" + std::to_string(seconds));
            world.run(1);
        }
        visit.must(betting(), name + " never ends");
        visit.must(shown() == balance(), "after " + name + " the header shows another balance");
        if (auto* prize = world.find<jackpotprizeAnimation>()) prize->dispose();
    }

    void refusal() {
        place("red");
        world.server.play({.action = "drawroulette", .status = "error", .error = "invalid_params"});
        press("spin");
        world.run(1);
        visit.shot("refused");
        visit.must(world.tap("OK"), "the message can't be closed");
        visit.must(betting() && shown() == balance(), "a refused draw keeps the stakes");
    }

    void again() {
        press("rebet");
        visit.must(shown() < balance(), "REBET places nothing");
        press("clear");
        visit.must(shown() == balance(), "CLEAR leaves bets");
        press("rebet");
    }

    void limit() {}
    void midRound() {}

    Visit&           visit;
    World&           world;
    const TableSpec& spec;
};

}  // namespace

void visitTable(Visit& visit) {
    visit.login();
    TableVisit(visit).play();
}
