#include "bench/tableTick.h"

#include "client/widget/cards/ShoeCut.h"
#include "engine/display/Renderer.h"
#include "tour/banker/plays.h"
#include "tour/poker/PokerPlayer.h"
#include "tour/tables/TablePlayer.h"

#include <algorithm>
#include <vector>

namespace {

void enter(TablePlayer& player) { player.spec.clock ? player.enterAt(0) : player.enter(); }
void enter(BankerPlayer& player) { player.enter(); }
void enter(PokerPlayer& player) { player.enter(); }

template <class Player>
struct TableBench {
    Stage stage;
    World world{stage, "tolvane_my_kiosk", World::Media::blank};
    Player player;

    explicit TableBench(std::string_view table) : player(world, table) {
        world.enterLobby();
        enter(player);
        player.startPlaying();
    }
};

// Runs a stage for some seconds. `timeOf` runs 20 ticks at a time, which is a third of a second. Returns the average
// time of a tick in each third, the shortest first.
std::vector<double> tickTimes(Stage& stage, const MeasureTick& timeOf, int seconds) {
    Canvas canvas;
    const auto frame = [&] {
        stage.tick();
        Renderer(canvas).draw(stage.root(), Stage::size, 1);
    };
    frame();  // not measured, since nothing was drawn before it
    std::vector<double> times;
    for (int round = 0; round < 3 * seconds; ++round) times.push_back(timeOf(frame));
    std::ranges::sort(times);
    return times;
}

// The time of a typical tick with four chips on each of up to 60 areas, starting `seconds` after the draw.
double tickTimeAt(std::string_view table, double seconds, const MeasureTick& timeOf) {
    TableBench<TablePlayer> visit(table);
    auto& [stage, world, player] = visit;
    const auto& areas = world.find<tables::BetAreas>()->all();
    const std::size_t stacks = std::min<std::size_t>(60, areas.size());
    for (std::size_t stack = 0; stack < stacks; ++stack) player.place(areas[stack * (areas.size() / stacks)]->id, 4);
    player.draw();
    world.run(seconds);
    const auto times = tickTimes(stage, timeOf, 5);
    return times[times.size() / 2];
}

// The average tick in the slowest third of a second after a draw. There are up to 60 chips: as many as can be placed in
// the time for bets.
double paidTickTime(std::string_view sharedTable, const std::string& outcome, const MeasureTick& timeOf) {
    constexpr std::size_t chips = 60;
    TableBench<TablePlayer> visit(sharedTable);
    auto& [stage, world, player] = visit;
    const auto& areas = player.areas().all();
    for (std::size_t chip = 0; chip < chips && player.secondsLeft() > 2; ++chip)
        player.place(areas[chip * areas.size() / chips]->id);
    world.server.follow({.action = player.actionName("placebet"), .outcome = outcome});
    player.draw();
    world.runUntil([&] { return std::ranges::any_of(areas, [](auto* area) { return area->lightPanel(); }); }, 60);
    return tickTimes(stage, timeOf, 9).back();
}

}  // namespace

double tableTickTime(const MeasureTick& timeOf) { return tickTimeAt("roulette_36", 3, timeOf); }
double diceTickTime(const MeasureTick& timeOf) { return tickTimeAt("casino_sicbo", 15, timeOf); }

double sharedTickTime(const MeasureTick& timeOf) {
    return std::max({paidTickTime("roulette_36_syncres", "win", timeOf),
                     paidTickTime("casino_baccarat_syncres", "9S 4H QD 5C", timeOf),
                     paidTickTime("casino_dragontiger_syncres", "7S 7H", timeOf),
                     paidTickTime("casino_sedie_syncres", "win", timeOf)});
}

double shoeCutTickTime(const MeasureTick& timeOf) {
    TableBench<TablePlayer> visit("casino_baccarat");
    auto& [stage, world, player] = visit;
    world.server.follow({.action = "drawbaccarat", .outcome = "lastHands"});
    player.draw();
    world.runUntil([&] { return player.betting(); }, 60);
    player.draw();
    world.runUntil([&] { return world.find<ShoeCut>() != nullptr; }, 60);
    world.run(1.1);
    stage.press({200, 320});
    stage.release();
    return tickTimes(stage, timeOf, 4).back();
}

double bankerTickTime(std::string_view game, const MeasureTick& timeOf) {
    TableBench<BankerPlayer> visit(game);
    auto& [stage, world, player] = visit;
    const BankerPlay& play = playsOf(player.spec).back();
    for (int round = 0; round < 7; ++round) {
        if (round > 0) player.press(banker::ButtonAct::newGame);
        player.awaitBets();
        for (const std::string& box : play.boxes) player.place(box, 9);
        player.deal(play.pieces);
        for (const BankerTurn& turn : play.turns) player.take(turn);
    }
    return tickTimes(stage, timeOf, 8).back();
}

double pokerTickTime(const MeasureTick& timeOf) {
    TableBench<PokerPlayer> visit("poker_tangkas");
    visit.player.deal("AS AH AD 9C 9H 4S 2D");
    visit.player.press(poker::ButtonAct::draw);
    return tickTimes(visit.stage, timeOf, 9).back();
}
