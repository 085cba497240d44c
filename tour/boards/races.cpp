// Judges races: the racer that has won by the reply must cross the line first, and each kind of result must have its
// scene.
#include "client/widget/board/races/Pond.h"
#include "client/widget/board/races/RacePanel.h"
#include "client/widget/board/races/Track.h"
#include "tour/boards/BoardPlay.h"

#include <algorithm>

namespace {

// Holds what both courses need from the reply and counts moments. The derived watchers look at
// their own scene in tick() and give the final verdict in ended().
class RaceWatcher : public ShowWatcher {
public:
    // placingKey() names the list whose first two entries are the first and second racer, and
    // winunitex becomes placing.extra. round, result, kind and placing are each read from members
    // before them, so their order of declaration matters.
    RaceWatcher(BoardPlayer& player, const boards::RaceSpec& race, const Json& reply)
        : player(player),
          race(race),
          round(reply.at("game")),
          result(round.at("result")),
          kind(result.at("wintype")),
          placing{result.at(race.placingKey()).at(0), result.at(race.placingKey()).at(1), result.at("winunitex")} {}

    std::vector<std::string> winners() const override { return race.winningBoxes(kind, placing); }

protected:
    bool hasBetOn(int racer) const {  // whether the player has bet on this racer, alone or in a pair
        // items() only refers to the Json it is called on, so the stakes need a name that outlives
        // the search.
        const Json stakes = stakesIn(round);
        // Looks for the number anywhere in the key of a box, which is how pairs are found. This
        // needs racers of one digit, because "1" is also part of "10".
        return std::ranges::any_of(stakes.items(), [name = std::to_string(racer)](const auto& bet) {
            return bet.value() > 0 && bet.key().find(name) != std::string::npos;
        });
    }

    // Takes a picture of a moment, `after` ticks after it was first reached.
    void at(const std::string& moment, bool reached, int after, const SavePicture& savePicture) {
        // The count rises only while the moment holds, and the key appears only once it was
        // reached. The contains() checks in the derived classes depend on this.
        if (reached && ++ticksOf[moment] == after) savePicture(moment);
    }

    BoardPlayer& player;
    const boards::RaceSpec& race;
    const Json round, result;
    const std::string kind;
    const boards::Placing placing;
    std::map<std::string, int> ticksOf;
};

// Follows the race by the runners' x, which grows towards the finish line. What passes by, such as
// the countdown or the scene of a kind, is remembered for ended(), while the order at the line and
// the panel are judged as they appear.
class TrackWatcher : public RaceWatcher {
public:
    using RaceWatcher::RaceWatcher;

    void tick(const SavePicture& savePicture) override {
        const auto* scene = player.world.find<boards::TrackScene>();
        if (!scene) return;
        // Sorts a copy with the leader in front. scene->runners must keep the order of the lanes,
        // since judgeLanes() and seesScene() index by it.
        auto field = scene->runners;
        std::ranges::sort(field, std::greater{}, [](const Node* runner) { return runner->x(); });
        at("gates", true, 60, savePicture);
        if (ticksOf["gates"] == 60) judgeLanes(*scene);
        // A digit is noted only if it differs from the last one, so staying on screen for many
        // ticks adds it once. A proper start leaves 3, 2, 1, and a digit that comes back later
        // would spoil the list.
        for (int left = 3; left > 0; --left)
            if (shown(*scene, numbered("count#", left)) && (counted.empty() || counted.back() != left))
                counted.push_back(left);
        at("running", field[0]->x() > 100, 150, savePicture);
        at("last leg", scene->finishLine, kind == "multiplier" ? 6 : 50, savePicture);
        // A scene counts only from the appearance of the finish line to the tick of the crossing.
        // That tick is included because "finish" is counted further down.
        if (scene->finishLine && !ticksOf.contains("finish")) sceneSeen |= seesScene(*scene);
        for (const boards::Runner* runner : scene->runners)
            must((runner->number != placing.first && runner->number != placing.second) ||
                     !shown(*runner, numbered("racer#_fall", runner->number)),
                 "a racer that is placed has fallen");
        // The test holds on later ticks too, so the first two must keep their order for as long as
        // the leader is past the line.
        const bool crossed = scene->finishLine && field[0]->x() >= scene->finishLine->x();
        at("finish", crossed, 1, savePicture);
        if (crossed)
            must(field[0]->number == placing.first && field[1]->number == placing.second,
                 "others are first at the line");

        const Node* panel = player.world.find<boards::RacePanel>();
        at("result", panel, 70, savePicture);
        // The panel is judged once, on the 70th tick on which it is there.
        if (!panel || ticksOf["result"] != 70) return;
        // 0 stands for no racer: the second one is only demanded in races with pairs, and extra
        // only if the reply names one.
        for (const int racer : {placing.first, race.pairs ? placing.second : 0, placing.extra})
            must(racer == 0 || shown(*panel, numbered("portrait#", racer)), "the panel lacks a racer");
        judgePlaces(*panel);
        must(shown(*panel, "title_" + kind), "the panel doesn't name the kind");
    }

    void ended() override {
        must(ticksOf.contains("finish") && ticksOf.contains("result"), "the race has no finish, or no result");
        must(sceneSeen || kind == "normal", kind + " has no scene");
        must(counted == std::vector{3, 2, 1}, "the start isn't counted down");
    }

private:
    // The panel must show the winner at the left of the second racer, and the odds that the reply has.
    void judgePlaces(const Node& panel) const {
        // Dereferences the portrait it finds, so it may only be asked for racers on the panel.
        // tick() checks the portraits before it calls judgePlaces().
        const auto column = [&](int racer) { return middleOf(*shown(panel, numbered("portrait#", racer))).x; };
        must(!race.pairs || column(placing.first) < column(placing.second),
             "the panel doesn't show the winner left of the second racer");
        must(player.world.sees("x" + result.at("winodds").dump(), in(panel)), "the panel shows other odds");
        // The mark of the winner must be there, that of the second only if the race has pairs. A
        // mark belongs 54 left of its portrait, give or take 30: for a portrait centred at 300 it
        // must lie between 216 and 276.
        for (const auto& [place, racer] : {std::pair{1, placing.first}, {2, placing.second}})
            if (const Node* mark = shown(panel, numbered("place#", place)); mark || place == 1 || race.pairs)
                must(mark && std::abs(middleOf(*mark).x + 54 - column(racer)) < 30,
                     "another racer is marked as number " + std::to_string(place));
        must(kind != "multiplier" || player.world.sees(" x" + result.at("multiplier").dump(), in(panel)),
             "the panel shows another multiple");
        const Money jackpot = numberOf(result.at("jackpotamt"));
        must(jackpot == 0 || player.world.sees(player.world.written(jackpot), in(panel)),
             "the panel shows another jackpot");
    }

    bool seesScene(const boards::TrackScene& scene) const {
        // Runners stand in the order of their numbers, counted from 1, so the gold one is at extra
        // - 1. A multiplier shows as any fallen runner, and "normal" ends up asking for the joker,
        // which ended() doesn't need.
        if (kind == "multiwin") return shown(*scene.runners[std::size_t(placing.extra - 1)], "gold_");
        if (kind != "multiplier") return shown(scene, kind == "jackpot" ? "pegasus_" : "joker_");
        return std::ranges::any_of(scene.runners,
                                   [](const auto* one) { return shown(*one, numbered("racer#_fall", one->number)); });
    }

    // Each runner must wear its number and stand beside the gate with that number. Its number must have a ring if the
    // player has bet on the runner.
    void judgeLanes(const boards::TrackScene& scene) const {
        for (int lane = 1; const boards::Runner* runner : scene.runners) {
            const Node *gate = shown(scene, numbered("gate#", lane)), *tag = shown(*runner, numbered("tag#", lane));
            // tag and gate are tested before their middles are compared, as either may be null.
            must(runner->number == lane && tag && shown(*runner, numbered("racer#_run_", lane)) && gate &&
                     std::abs(middleOf(*gate).y - middleOf(*tag).y) < 35,
                 "another racer is in lane " + std::to_string(lane));
            judgeRing(player, *tag, hasBetOn(lane));
            ++lane;
        }
    }

    bool sceneSeen = false;
    std::vector<int> counted;
};

// Here the frogs swim towards smaller x. tick() judges only the lanes and otherwise records
// moments; ended() compares those and the final positions with the reply.
class PondWatcher : public RaceWatcher {
public:
    using RaceWatcher::RaceWatcher;

    void tick(const SavePicture& savePicture) override {
        // The lanes are judged on the first tick and then once a second.
        if (ticks++ % ticksPerSecond == 0) judgeLanes();
        at("wave", shown(pond, "wave"), 40, savePicture);
        at("running", pond.frogs[0]->x() < 800, 62, savePicture);
        at("whirlpool", shown(pond, "whirlpool"), 30, savePicture);
        at("rare frog", shown(pond, "gold-frog") || shown(pond, "rainbow-frog"), 100, savePicture);
        at("tongue", shown(pond, "touge"), 30, savePicture);
        at("finish", shown(pond, mark()), 40, savePicture);
    }

    void ended() override {
        // Both sides must agree for each frog: the winner has to be at 138 or less, and all others
        // still beyond it.
        for (int racer = 1; const Clip* frog : pond.frogs)
            must((frog->x() <= 138) == (racer++ == placing.first), "another frog is at the line");
        const Node* number = shown(pond, numbered("no#_", placing.first));
        must(number, "the winner's number isn't lit");
        judgeRing(player, *number, hasBetOn(placing.first));
        const Node* sign = shown(pond, mark());
        // Lanes are 100 high and start at 70, so a sign at y 290 gives 220 / 100 + 1 = 3. For
        // "multiwin" the sign belongs to the extra racer, not to the winner.
        must(sign && int(sign->y() - 70) / 100 + 1 == (kind == "multiwin" ? placing.extra : placing.first),
             kind + " isn't marked in its lane");
        const Node* badge = shown(pond, kind == "multiwin" ? "gold" : "rainbow");
        const int lane = kind == "multiwin" ? placing.extra : placing.first;
        // A badge isn't required, but if there is one its y must be within 10 of 30 + 100 * lane,
        // which is 330 in lane 3.
        must(!badge || std::abs(badge->y() - 30 - 100 * lane) < 10, "the rare frog ends in another lane");
        must(ticksOf.contains("whirlpool") == (kind == "multiplier"), "a whirlpool is missing or undue");
        must(kind != "jackpot" || (ticksOf.contains("tongue") && !pond.fly), "the fly isn't eaten");

        const Json& odds = round.at("racerodds");
        // racerodds is keyed by racer number. With {"1": 5, "2": 12} the outsider is 2, and the
        // wave must come if 2 wins and must not if 1 does.
        const bool outsider = std::max_element(odds.begin(), odds.end()).key() == std::to_string(placing.first);
        must(ticksOf.contains("wave") == outsider, "the wave is missing or undue");
    }

private:
    // The picture that marks the end depends on the kind. tick() and ended() both ask here, so
    // they look for the same one.
    std::string mark() const {
        if (kind == "multiplier") return "x" + result.at("multiplier").dump();
        if (kind == "normal") return numbered("no#_", placing.first);
        return kind == "multiwin" ? "freeFrog_" : kind == "jokerwin" ? "freeAll_" : "win_jackpot";
    }

    // From the top, the frogs swim in the order of their boxes on the betting panel.
    void judgeLanes() const {
        for (std::size_t lane = 0; const char* colour : {"blue", "purple", "green", "yellow", "pink"}) {
            // A frog may be swimming or waiting, so either picture of its colour will do.
            const Node& frog = *pond.frogs[lane++];
            must(shown(frog, boards::named("frog_swim_#_", colour)) ||
                     shown(frog, boards::named("frog_standby_#_", colour)),
                 "another frog is in the lane of the " + std::string(colour) + " one");
        }
    }

    int ticks = 0;
    // Found once at construction, so the pond must be in the world before the watcher is made and
    // stay there as long as it.
    const boards::Pond& pond = *player.world.find<boards::Pond>();
};

}  // namespace

// race is held by reference and must outlive the play, while inPond is copied because it is a
// local of this function.
BoardPlay playOf(const boards::RaceSpec& race) {
    const bool inPond = std::holds_alternative<boards::PondSpec>(race.course);
    BoardPlay play{{"multiplier win", "multiwin win", "jokerwin win", "jackpot win", "jackpot lose item"},
                   [=, &race](BoardPlayer& player, const Json& reply) -> std::unique_ptr<ShowWatcher> {
                       if (inPond) return std::make_unique<PondWatcher>(player, race, reply);
                       return std::make_unique<TrackWatcher>(player, race, reply);
                   }};
    // Only the pond gets an outcome per racer: five racers add "1" to "5".
    for (int racer = 1; inPond && racer <= race.racers(); ++racer) play.outcomes.push_back(std::to_string(racer));
    return play;
}
