#include "tour/rough/ServerFaults.h"

#include "engine/testing/damage.h"
#include "tour/rough/HiddenResults.h"

#include <algorithm>
#include <array>
#include <sstream>

namespace {

using Millis = standin::Clock::Time;

// The client gives up waiting for a reply after a time between these two.
constexpr Millis surelyAwaited{25'000}, tooLate{45'000};
// Things go wrong more often for the first calls of each action. Otherwise rare actions would hardly ever meet a fault.
constexpr int firstCalls = 4;

// Wins are frequent, since they lead deepest into a game. The server refuses a call whose word the game doesn't know.
constexpr std::array outcomeWords{"",    "",    "",    "",     "lose",    "win",      "win",
                                  "win", "win", "win", "item", "jackpot", "freegames"};
constexpr std::array refusalCodes{"unexpected_error", "invalid_action", "insufficient_fund", "game_maintenance"};

bool isOfGame(const standin::Call& call) { return call.module != "lobby" && !call.gameid().empty(); }
bool isOfLobby(const standin::Call& call) { return call.module == "lobby"; }
bool isAny(const standin::Call&) { return true; }
bool isPollInGame(const standin::Call& call) { return call.action == "mgamemeta"; }
bool logsIn(const standin::Call& call) {
    return call.module == "lobby" && (call.action == "login" || call.action == "init");
}
bool transfers(const standin::Call& call) { return call.module == "lobby" && call.fields.contains("amount"); }
bool opensGame(const standin::Call& call) {
    return isOfGame(call) && (call.action.starts_with("init") || call.action.starts_with("last"));
}

// Reorders lists, so that each game or table stands where another was.
void renewLists(nlohmann::json& reply) {
    for (nlohmann::json& part : reply) {
        if (part.is_array() && part.size() > 1 && (part[0].contains("gameid") || part[0].contains("tableid")))
            std::rotate(part.begin(), part.begin() + 1, part.end());
        else if (part.is_structured())
            renewLists(part);
    }
}

// Faults for an operator that books all money correctly, but acts at the wrong moment.
constexpr struct {
    double chance;
    bool (*fits)(const standin::Call&);
    void (*happens)(standin::Script&, standin::Random&);
} coincidences[] = {
    {0.4, isAny, [](auto& script, auto& random) { script.delay = Millis(random.below(8'000)); }},
    {0.02, isAny, [](auto& script, auto&) { script.delay = tooLate; }},
    {0.3, transfers, [](auto& script, auto&) { script.delay = tooLate; }},
    {0.5, isOfLobby, [](auto& script, auto&) { script.edit = renewLists; }},
    // The player is called to the treasure box, a bonus, by a reply that was on its way before the player's round
    // began.
    {0.25, isPollInGame,
     [](auto& script, auto&) {
         script.outcome = "treasurebox";
         script.edit = [](auto& reply) { reply["treasurebox"] = "Y"; };
     }},
    {0.5, logsIn, [](auto& script, auto&) { script.edit = [](auto& reply) { reply["interval"] = 600'000; }; }},
    {0.1, isOfGame,
     [](auto& script, auto& random) {
         script.edit = [seed = random.below(1 << 30)](nlohmann::json& reply) {
             standin::Random dice(seed);
             loseField(reply, dice);
         };
     }},
    {0.3, opensGame,
     [](auto& script, auto& random) {
         script.status = "error", script.error = "unexpected_error", script.delay = Millis(random.below(25'000));
     }},
};

void addTrouble(standin::Script& script, standin::Random& random) {
    const int kind = random.below(8);
    if (kind < 2) {
        script.delay = Millis(random.below(12'000));
    } else if (kind < 4) {
        script.delay = tooLate;
    } else if (kind < 6) {
        script.drop = random.chance(0.5) ? standin::Drop::unanswered : standin::Drop::halfway;
        script.times = random.chance(0.6) ? 1 : 1000;
    } else {
        script.status = "error";
        script.error = random.oneOf(refusalCodes);
    }
}

}  // namespace

ServerFaults::ServerFaults(World& world, std::uint64_t seed)
    : server(world.server), connections(world.connections), seed(seed), luckOfConnections(seed) {
    connections.editServerLines = [this](std::string& lines) { damageLines(lines); };
}

ServerFaults::~ServerFaults() {
    server.improvise({});
    connections.editServerLines = {};
}

void ServerFaults::setMood(Mood next) {
    server.improvise([this](const standin::Call& call) { return scriptFor(call); });
    const std::lock_guard lock(mutex);
    mood = next;
}

std::string ServerFaults::bookedTwice() const {
    const std::lock_guard lock(mutex);
    return actionBookedTwice;
}

standin::Call ServerFaults::latest() const {
    const std::lock_guard lock(mutex);
    return newest.call;
}

bool ServerFaults::latestIsWhole() const {
    const std::lock_guard lock(mutex);
    return newest.whole;
}

int ServerFaults::gameCalls() const {
    const std::lock_guard lock(mutex);
    return callsOfGames;
}

std::vector<standin::Call> ServerFaults::take() {
    const std::lock_guard lock(mutex);
    return std::exchange(newCalls, {});
}

standin::Script ServerFaults::scriptFor(const standin::Call& call) {
    const std::lock_guard lock(mutex);
    standin::Script script;
    if (mood != Mood::calm) {
        const auto [known, fresh] = faultsGiven.try_emplace(call.request);
        if (fresh) known->second = makeUp(call);
        if (known->second.times-- > 0) script = known->second;
    }
    if (mood == Mood::unlucky) newCalls.push_back(call);
    if (isOfGame(call)) watch(call, script);
    return script;
}

// Now and then damages a message of the game server.
void ServerFaults::damageLines(std::string& lines) {
    std::istringstream messages(std::exchange(lines, {}));
    for (std::string text; std::getline(messages, text); lines += text + '\n') {
        if (mood != Mood::raging || !luckOfConnections.chance(0.25)) continue;
        auto message = nlohmann::json::parse(text);
        if (auto& data = message.at("data"); !data.empty()) damage(data, luckOfConnections);
        text = message.dump();
    }
}

standin::Script ServerFaults::makeUp(const standin::Call& call) {
    std::uint64_t own = seed;
    for (const char letter : call.action) own = own * 131 + std::uint64_t(letter);
    auto& [random, calls] = luck.try_emplace(call.action, standin::Random(own)).first->second;

    standin::Script script;
    if (isOfGame(call)) script.outcome = random.oneOf(outcomeWords);
    if (mood == Mood::unlucky) {
        script.delay = Millis(50);  // no real server replies at once
        for (const auto& [chance, fits, happens] : coincidences)
            if (fits(call) && random.chance(chance)) happens(script, random);
        return script;
    }
    if (random.chance(0.5))
        script.edit = [seed = random.below(1 << 30)](nlohmann::json& reply) {
            standin::Random dice(seed);
            damage(reply, dice);
        };
    else if (random.chance(++calls <= firstCalls ? 0.5 : 0.25))
        addTrouble(script, random);
    return script;
}

// The server books each request id only once. So a stake is booked twice only if the client sends the same call again
// under a new id, while it should still wait for the first reply.
void ServerFaults::watch(const standin::Call& call, const standin::Script& script) {
    ++callsOfGames;
    const Millis now = server.clock().now();
    const bool dropped = script.drop != standin::Drop::no;
    if (call.request == newest.call.request) {
        if (!dropped) newest.answered = std::min(newest.answered, now);
        return;
    }
    const bool staked = movedBy(server.ledger(), newest.call.request).paid > 0;
    if (staked && now < newest.answered && call.action == newest.call.action && call.fields == newest.call.fields)
        actionBookedTwice = call.action;
    newest = {call, now + (dropped ? surelyAwaited : std::min(script.delay, surelyAwaited)), !script.edit};
}
