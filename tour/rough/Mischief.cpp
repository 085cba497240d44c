/*
 * Decides how the server treats each call, and notices when the client stakes twice. The
 * constructor hooks into the lines of the game server, and `rage(true)` into the calls. Each call
 * then passes through `scriptFor`, which while raging finds or makes up a script by request id,
 * and hands calls of games on to `watch`. The latest call, the count and the action booked twice
 * are shared with the getters under one mutex.
 */
#include "tour/rough/Mischief.h"

#include "engine/testing/damage.h"
#include "tour/rough/Silence.h"

#include <algorithm>
#include <array>
#include <sstream>

namespace {

using Millis = standin::Clock::Time;

constexpr Millis surelyAwaited{25'000}, tooLate{45'000};  // the client gives up in between
constexpr int firstCalls = 4;  // of an action: they go wrong more often, or rare actions hardly ever would

// Wins lead deepest into a game. A word that a game doesn't know is one more refusal.
constexpr std::array outcomeWords{"", "", "", "", "lose", "win", "win", "win", "win", "win", "item", "jackpot"};
constexpr std::array refusalCodes{"unexpected_error", "invalid_action", "insufficient_fund", "game_maintenance"};

// Each of the four kinds has two of the eight numbers, so a quarter of the troubles. A delay below
// 12 s still finds the client waiting; `tooLate` doesn't.
void addTrouble(standin::Script& script, standin::Random& random) {
    const int kind = random.below(8);
    if (kind < 2) {
        script.delay = Millis(random.below(12'000));
    } else if (kind < 4) {
        script.delay = tooLate;
    } else if (kind < 6) {
        script.drop = random.chance(0.5) ? standin::Drop::unanswered : standin::Drop::halfway;
        // With 1, a repeat of the request gets an empty script in `scriptFor` and so isn't
        // dropped; with 1000, repeats are practically all lost too.
        script.times = random.chance(0.6) ? 1 : 1000;
    } else {
        script.status = "error";
        script.error = random.oneOf(refusalCodes);
    }
}

bool isOfGame(const standin::Call& call) { return call.module != "lobby" && !call.gameid().empty(); }

}  // namespace

Mischief::Mischief(World& world, std::uint64_t seed)
    : server(world.server), lines(world.lines), seed(seed), luckOfLines(seed) {
    lines.spoil = [this](std::string& mail) { spoil(mail); };
}

Mischief::~Mischief() {
    // Both hooks hold `this`, so they must go before the members do.
    server.improvise({});
    lines.spoil = {};
}

void Mischief::rage(bool on) {
    // Turning the rage off leaves this hook in place, so calls of games are still counted and
    // watched.
    if (on) server.improvise([this](const standin::Call& call) { return scriptFor(call); });
    const std::lock_guard lock(mutex);
    raging = on;
}

std::string Mischief::bookedTwice() const {
    const std::lock_guard lock(mutex);
    return twice;
}

std::string Mischief::latestAction() const {
    const std::lock_guard lock(mutex);
    return latest.call.action;
}

int Mischief::gameCalls() const {
    const std::lock_guard lock(mutex);
    return ofGames;
}

standin::Script Mischief::scriptFor(const standin::Call& call) {
    const std::lock_guard lock(mutex);
    standin::Script script;
    if (raging) {
        const auto [known, fresh] = given.try_emplace(call.request);
        if (fresh) known->second = makeUp(call);
        if (known->second.times-- > 0) script = known->second;
    }
    if (isOfGame(call)) watch(call, script);
    return script;
}

// Of what the game server tells, now and then something is damaged.
void Mischief::spoil(std::string& mail) {
    std::istringstream messages(std::exchange(mail, {}));
    for (std::string text; std::getline(messages, text); mail += text + '\n') {
        if (!raging || !luckOfLines.chance(0.25)) continue;
        auto message = nlohmann::json::parse(text);
        if (auto& data = message.at("data"); !data.empty()) damage(data, luckOfLines);
        text = message.dump();
    }
}

standin::Script Mischief::makeUp(const standin::Call& call) {
    std::uint64_t own = seed;
    for (const char letter : call.action) own = own * 131 + std::uint64_t(letter);
    auto& [random, calls] = luck.try_emplace(call.action, standin::Random(own)).first->second;

    standin::Script script;
    if (isOfGame(call)) script.outcome = random.oneOf(outcomeWords);
    // A damaged reply skips the `else` and so doesn't count towards `firstCalls`. Trouble thus
    // meets a quarter of the calls at first, and later an eighth.
    if (random.chance(0.5))
        script.edit = [seed = random.below(1 << 30)](nlohmann::json& reply) {
            standin::Random dice(seed);
            damage(reply, dice);
        };
    else if (random.chance(++calls <= firstCalls ? 0.5 : 0.25))
        addTrouble(script, random);
    return script;
}

// The operator books no id twice. So a second booking is a stake that was taken, and comes again under a new id while
// its reply is still awaited.
void Mischief::watch(const standin::Call& call, const standin::Script& script) {
    ++ofGames;
    const Millis now = server.clock().now();
    const bool dropped = script.drop != standin::Drop::no;
    if (call.request == latest.call.request) {
        // This repeat gets its reply, so the client counts as told from now on, and the same call
        // under a new id is no second booking.
        if (!dropped) latest.told = std::min(latest.told, now);
        return;
    }
    // Asks about the previous request, so this must come before `latest` is replaced.
    const bool staked = movedBy(server.ledger(), latest.call.request).paid > 0;
    if (staked && now < latest.told && call.action == latest.call.action && call.fields == latest.call.fields)
        twice = call.action;
    // With a delay of 12 s the client waits for 12 s. A delay of 45 s or a dropped reply counts as
    // 25 s, since after that the client may have given up.
    latest = {call, now + (dropped ? surelyAwaited : std::min(script.delay, surelyAwaited))};
}
