// The betting tables: each plays through all that a round may bring.
#include "client/global.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "tour/TablePlayer.h"
#include "tour/Visit.h"

namespace {

// Plays one table from its rules to a return in mid-round. The outcome of a round is set on the
// server before the spin, and betting has to open again with the header equal to the player's
// balance. Steps hand bets on to each other: the first win is played with the bets of
// severalBets(), and REBET needs earlier bets to bring back, so the steps can't be reordered
// freely.
class TableVisit {
public:
    explicit TableVisit(Visit& visit) : visit(visit), world(visit.world), player(world, visit.screen) {}

    void play() {
        enter("rules");
        pages();
        withoutBets();
        severalBets();
        round("win", "8");
        player.place("single_8", 3);
        player.place("even", 2);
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
        visit.must(player.enter(), "it doesn't open");
        visit.shot(moment);
    }

    void pages() {
        for (int page = 2; page <= 6; ++page) {
            visit.must(world.tapPicture("btn_right"), "the rules can't be turned");
            visit.shot("rules " + std::to_string(page));
        }
        visit.must(player.startPlaying(), "betting doesn't open");
        visit.shot("open");
    }

    void withoutBets() {
        // Tapped through the world because press() fails the visit when a button is out of reach,
        // and without bets this one may be.
        world.tap(langTranslate("spin"));
        visit.must(player.betting(), "it spins without bets");
    }

    void severalBets() {
        for (const auto& [area, chips] : {std::pair{"single_8", 5},
                                          {"corner_4", 2},
                                          {"split_h_5", 1},
                                          {"column_2", 3},
                                          {"single_0", 1},
                                          {"red", 9},
                                          {"black", 1}})
            player.place(area, chips);
        // The header takes stakes off as soon as they are placed, while balance() still includes
        // them. The difference is what lies on the table.
        visit.must(player.shown() < player.balance(), "the header still holds the stakes");
        visit.shot("bets");
    }

    void refusal() {
        player.place("red", 1);
        world.server.play({.action = "drawroulette", .status = "error", .error = "invalid_params"});
        press("spin");
        world.run(1);
        visit.shot("refused");
        visit.must(world.tap("OK"), "the message can't be closed");
        visit.must(player.betting() && player.shown() == player.balance(), "a refused draw keeps the stakes");
    }

    void rebetAndClear() {
        press("rebet");
        visit.must(player.shown() < player.balance(), "REBET places nothing");
        player.hold("red");
        visit.shot("held");
        press("clear");
        visit.must(player.shown() == player.balance(), "CLEAR leaves bets");
    }

    // The largest chip, again and again.
    void limit() {
        world.tapPicture("chip_green");
        world.run(0.6);
        visit.shot("tray");
        visit.must(world.tapPicture("chip_sky"), "the tray doesn't open");
        player.place("single_8", 2);
        const Money once = player.balance() - player.shown();
        player.place("single_8", 1);
        // Two of the largest chips already fill the field, so a third must change nothing. `once >
        // 0` rules out that no chip was placed at all, when 0 would equal 0.
        visit.must(once > 0 && once == player.balance() - player.shown(), "a full field takes more chips");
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
        visit.must(player.startPlaying(), "betting doesn't open");
        // The spin was pressed before the player left, so the header must agree with the balance
        // even though the round wasn't watched to its end.
        visit.must(player.shown() == player.balance(), "a round that was left is missing from the balance");
    }

    // Takes a picture each second.
    void round(const std::string& name, const std::string& outcome) {
        world.server.play({.action = "drawroulette", .outcome = outcome});
        press("spin");
        visit.must(!player.betting(), "SPIN does nothing");
        int seconds = 0;
        // Gives up after 60 seconds, so a round that doesn't end leaves 60 pictures, numbered 0 to
        // 59, and then a message instead of an endless loop.
        for (; !player.betting() && seconds < 60; ++seconds) {
            visit.shot(name + " " + std::to_string(seconds));
            world.run(1);
        }
        visit.must(player.betting(), name + " never ends");
        visit.must(player.shown() == player.balance(), "after " + name + " the header shows another balance");
        // A prize lies over the table when betting opens. It is put away here because the next
        // step needs the table again.
        if (auto* prize = world.find<jackpotprizeAnimation>()) {
            visit.shot(name);
            prize->dispose();
        }
    }

    void press(std::string_view key) { visit.must(player.press(key), std::string(key) + " is out of reach"); }

    Visit& visit;
    World& world;
    // Built from `world`, and so declared after it.
    TablePlayer player;
};

}  // namespace

void visitTable(Visit& visit) {
    visit.login();
    TableVisit(visit).play();
}
