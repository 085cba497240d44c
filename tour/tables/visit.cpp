// Plays the betting tables: the rounds of each family, and what may happen around them.
#include "tour/Visit.h"
#include "client/global.h"
#include "records/Brand.h"
#include "tour/tables/pages.h"
#include "tour/tables/Play.h"

namespace {

// The steps of run() build on what lies on the table, so their order matters: refusal() and
// clearing() end without stakes, and limit() leaves its chips there for returnInMidRound() to
// draw.
class TableVisit {
public:
    explicit TableVisit(Visit& visit)
        : visit(visit), world(visit.world), player(world, visit.screen), spec(player.spec), play(playOf(spec)) {}

    void run() {
        player.enter();
        pages();
        withoutBets();
        for (const TableRound& round : play.rounds)
            playRound(player, play, round, [&](std::string_view moment) {
                if (round.pictured) visit.savePicture(round.name + " " + std::string(moment));
            });
        if (play.extras) play.extras(visit, player, play);
        refusal();
        clearing();
        prize();
        limit();
        returnInMidRound();
    }

private:
    using ButtonAct = tables::ButtonAct;

    // Needs a first round with at least one bet, since front() of an empty list is undefined.
    const std::string& anyArea() const { return play.rounds.front().bets.front().area; }
    // The chips on the table are money that the balance still counts but the screen no longer
    // shows. With 10'000 owned and 9'500 shown, 500 is staked; 0 means that both agree.
    Money staked() const { return player.balance() - player.shown(); }

    void pages() {
        turnPages(visit, spec.guide);
        player.startPlaying(play.meanwhile);
        judgeHistory(player, play);
        world.run(0.3);  // the fields light up
        visit.savePicture("open");
    }

    void withoutBets() {
        player.tryToPress(ButtonAct::commit);
        must(player.betting(), "it draws without bets");
    }

    void refusal() {
        player.place(anyArea());
        world.server.follow({.action = std::string(spec.draw), .status = "error", .error = "invalid_params"});
        player.press(ButtonAct::commit);
        must(world.runUntil([&] { return player.betting(); }, 10), "betting stays closed after a refusal");
        world.run(1);
        must(world.tap("OK"), "no message reports a refusal");
        must(staked() == 0, "a refused draw keeps the stakes");
    }

    void clearing() {
        if (player.bar().button(ButtonAct::rebet)) {
            Money last = 0;
            // The refused draw in refusal() must not replace what REBET remembers. Bets of 1 and 3
            // chips at 500 each come back as 2'000.
            for (const auto& bet : play.rounds.back().bets) last += bet.chips * 500;
            player.press(ButtonAct::rebet);
            must(staked() == last, "REBET doesn't place the last round's bets");
            player.press(ButtonAct::clear);
        }
        player.place(anyArea());
        player.hold(anyArea());
        // One chip lies there by now. Holding the area either takes it back, which leaves 0, or
        // lays a second one, which makes 2 times 500.
        must(staked() == (spec.chipStyle.holdTakesBack ? 0 : 1'000), "holding an area does something else");
        player.place(anyArea());
        player.press(ButtonAct::clear);
        must(staked() == 0 && player.areas().find(anyArea())->bet.empty(), "CLEAR leaves bets");
    }

    // An item comes only with a win, and the script "item" leaves it to chance whether the bets win.
    void prize() {
        bool seen = false;
        for (int tries = 0; !seen; ++tries) {
            // Twenty tries, 0 to 19, may pass without an item; then the visit fails instead of
            // looping for ever.
            must(tries < 20, "no item is ever won");
            for (const auto& bet : play.rounds.front().bets) player.place(bet.area);
            playRound(player, play, "item", [&](std::string_view moment) {
                if (moment != "prize") return;
                visit.savePicture(moment);
                seen = true;
            });
        }
    }

    // Bets the largest chip twice. If a whole chip exceeds the area's limit, the first chip must fill the area up to
    // that limit, and the second must add nothing.
    void limit() {
        must(world.tapPicture("chip_green"), "the chosen chip is out of reach");
        world.run(0.6);
        visit.savePicture("tray");
        must(world.tapPicture("chip_sky"), "the tray doesn't open");
        world.run(1.5);
        const Money chip = player.chosenChip();
        player.place(anyArea());
        const Money first = staked();
        player.place(anyArea());
        const Money full = staked();
        // With a chip of 5'000 and a limit of 3'000, both bets leave 3'000 staked, which passes.
        // If 2'000 were staked after the first and 3'000 after the second, the first chip would
        // have stopped short of the limit, which fails.
        must(first == chip || (first < chip && full == first), "the chosen chip isn't worth what it says");
        // If neither chip was accepted, 0 and 0 would pass the check above, so this one is needed.
        must(full > 0, "an area takes no chip");
        visit.savePicture("limit");
    }

    void returnInMidRound() {
        // Read before the draw: these are the chips that limit() left, and REBET must bring back
        // the same sum after the return.
        const Money last = staked();
        player.draw();
        world.run(3.3);
        leave();
        player.enter();
        must(world.tapPicture(spec.guide.back.up.key), "the rules can't be closed");
        world.run(3.3);  // dice are being shaken
        judgeHistory(player, play);
        must(staked() == 0, "a round that was left is missing from the balance");
        must(player.awaitBets(play.meanwhile), "betting doesn't open");
        if (player.bar().button(ButtonAct::rebet)) player.press(ButtonAct::rebet);
        must(staked() == (player.bar().button(ButtonAct::rebet) ? last : 0),
             "REBET has forgotten the bets of last time");
        leave();
    }

    void leave() {
        backToLobby();
        world.run(10);
        must(world.screen() == brandOf(global.country).lobbyId, "the lobby doesn't come back");
    }

    // Members are initialised in this order, which the constructor relies on: player needs world,
    // spec is taken from player, and play is worked out from spec.
    Visit& visit;
    World& world;
    TablePlayer player;
    const tables::TableSpec& spec;
    const TablePlay play;
};

}  // namespace

void visitTable(Visit& visit) {
    visit.login();
    TableVisit(visit).run();
}
