#include "tour/rough/RepeatedTaps.h"

#include "records/multiplayer/MessageNames.h"
#include "tour/rough/HiddenResults.h"
#include "tour/rough/Witness.h"

#include <algorithm>
#include <array>
#include <sstream>

namespace {

constexpr double quickest = 0.25, slowest = 0.45;  // the seconds in which a player reacts to a change on the screen
constexpr double patience = 0.5;                   // after so many seconds without an effect, the player taps again
constexpr double longestLook = 3;                  // how many seconds the finger waits for a place to stop changing
constexpr double tapSeconds = 0.1;
constexpr double seenSeconds = 0.6;  // after this time, a player who keeps tapping may act on what lies there
constexpr std::array paces{0.2, 0.3, 0.5, 0.7};  // seconds between two taps

constexpr std::array winnable{"slot", "cslot", "bonus", "roulette", "casino"};  // modules that know the outcome "win"

std::string nameOf(const Node* control) {
    if (!control) return "";
    const auto [x, y] = middleOf(*control);
    return "the control at " + std::to_string(int(x)) + "," + std::to_string(int(y)) + " (" +
           spaced(textsIn(*control)) + ")";
}

}  // namespace

RepeatedTaps::RepeatedTaps(World& world, standin::Random& random)
    : world(world), random(random), elsewhere(world.stage.root().make<Node>()) {
    world.server.improvise([this](const standin::Call& call) {
        const std::lock_guard lock(mutex);
        calls.push_back(call);
        const bool won = wins && std::ranges::count(winnable, call.module) > 0;
        return standin::Script{.outcome = won ? "win" : ""};
    });
    world.connections.onClientLines = [this](const std::string& said) { lines += said; };
}

RepeatedTaps::~RepeatedTaps() {
    world.server.improvise({});
    world.connections.onClientLines = {};
    elsewhere.dispose();
}

void RepeatedTaps::goOn() {
    // Players often go on where they have just tapped, if something new has come there.
    const Node* come = world.stage.controlAt(place);
    if (!come || come == tapped.get() || random.chance(0.5)) place = fingers.choose();
    for (int more = 20; more > 0 && !world.stage.controlAt(place); --more) place = fingers.choose();
    if (!react()) return;
    tapped = NodeLink(world.stage.controlAt(place));
    // The second tap must be heard, unless the control has begun to ask something else meanwhile.
    constexpr int mostTaps = 4;
    for (int taps = 1; tapped.get() && !tap(place); ++taps) {
        must(taps < mostTaps, "the taps of a patient finger aren't heard by " + nameOf(tapped.get()));
        world.run(patience - tapSeconds);
        if (world.stage.controlAt(place) != tapped.get()) return;
    }
    if (tapped.get() && random.chance(0.2)) tapOn(place, tapped);
}

// Waits until the player has reacted to what lies there. Returns false if that keeps changing.
bool RepeatedTaps::react() {
    const int reaction = ticksOf(quickest + (slowest - quickest) * random.below(100) / 100);
    const Node* there = nullptr;
    int still = 0;
    const auto hasReacted = [&] {
        const Node* now = world.stage.controlAt(place);
        still = std::exchange(there, now) == now ? still + 1 : 0;
        return still >= reaction;
    };
    return world.runUntil(hasReacted, longestLook);
}

// Taps, and returns whether a control has accepted the touch. An accepted touch takes the focus from `elsewhere`.
bool RepeatedTaps::tap(Point at) {
    {
        const std::lock_guard lock(mutex);
        calls.clear();
        wins = random.chance(0.6);
    }
    lines.clear();
    world.stage.focus(&elsewhere);
    world.stage.press(at);
    world.run(tapSeconds / 2);
    const bool heard = world.stage.focus() != &elsewhere;
    world.stage.release();
    world.run(tapSeconds / 2);
    return heard;
}

void RepeatedTaps::tapOn(Point at, NodeLink meant) {
    turn = 0;
    unwanted(false);
    const double pace = random.oneOf(paces);
    const auto now = [this] { return world.stage.ticker().now(); };
    Node* there = nullptr;
    auto since = now();  // when the place has last changed or asked for money
    for (int taps = int((4 + random.below(3)) / pace); taps > 0; --taps) {
        for (int ticks = ticksOf(pace - tapSeconds); ticks > 0; --ticks) {
            world.run(1. / ticksPerSecond);
            if (Node* control = world.stage.controlAt(at); std::exchange(there, control) != control) since = now();
        }
        const std::string name = nameOf(there);
        const bool another = there != meant.get(), seen = now() - since >= ticksOf(seenSeconds);
        const NodeLink tapped(there);
        if (!tap(at) || name.empty()) continue;
        if (seen) meant = tapped;  // from now on the finger means this control
        const std::string request = unwanted(another);
        must(seen || request.empty(), name + " asks for " + request + " by a finger that taps on there every " +
                                          std::to_string(pace).substr(0, 3) + " s");
        if (!request.empty()) since = now();
    }
}

std::string RepeatedTaps::unwanted(bool byAnother) {
    const std::lock_guard lock(mutex);
    for (const standin::Call& call : calls) {
        // A round in which nothing is guessed may have begun by itself.
        const bool guesses = call.action == "playbonus" && call.fields.contains("response");
        const bool stakesWin = call.module == "bonus" && (call.action == "initbonus" || guesses);
        if (stakesWin || (byAnother && movedBy(world.server.ledger(), call.request).paid > 0)) return call.action;
    }
    std::istringstream messages(lines);
    for (std::string text; std::getline(messages, text);) {
        const auto message = standin::Json::parse(text);
        const std::string event = message.at("event");
        if (event == multiplayer::ask::buy || event == multiplayer::ask::bank) return event;
        if (event != multiplayer::ask::act) continue;
        const standin::Json& data = message.at("data");
        // In dou dizhu, the client itself passes for a player who has no higher cards.
        if (data.at("move") == standin::Json{{"cards", standin::Json::array()}}) continue;
        const int before = std::exchange(turn, data.value("turn", 0));
        if (byAnother || (before > 0 && before != turn)) return event;
    }
    return {};
}
