/*
 * Takes each call through a fixed series of checks, finds its action and its player, settles what
 * is still open and then runs the action. A mutex is held from start to end, so calls run one
 * after the other on the shared players, ledger, jackpots and tables. The private methods expect
 * the lock to be held and don't take it; the public ones take it once and must not call each
 * other, since the mutex can't be locked twice by one thread.
 */
#include "operator/House.h"

#include "operator/Digest.h"
#include "operator/market.h"
#include "operator/wallets.h"

#include <algorithm>

namespace standin {
#define EACH(name) Module name##Module();
#include "operator/modules.list"
#undef EACH

namespace {
constexpr std::string_view servedVersion = "5.1.4";

std::vector<Action> allActions() {
    std::vector<Action> actions;
// The same list has declared these functions above; here each module's actions are appended in the
// list's order, which actionFor() keeps when it searches.
#define EACH(name) std::ranges::copy(name##Module(), std::back_inserter(actions));
#include "operator/modules.list"
#undef EACH
    return actions;
}

// Whether the call is a login or the start of a game. The player has then left any other game.
bool beginsAnew(const Call& call) {
    if (call.module == "lobby" && (call.action == "login" || call.action == "mgameserver")) return true;
    // Actions of the `bonus` module may also start with "init", but don't mean that the player has
    // left a game.
    return call.module != "bonus" && call.action.starts_with("init");
}
}  // namespace

// The game server gets the ledger by name and two callbacks into this object. They use bySession()
// and byName() because they run while the lock is held; knows() would lock again and hang. Money
// that comes back to a player is noted as a refund in `unreported`.
House::House(const Brand& brand, std::uint64_t seed, std::time_t started)
    : brand_(brand),
      seed_(seed),
      started_(started),
      actions_(allActions()),
      players_(allPlayers()),
      random_(seed),
      games_(
          ledger_, seed, [this](const std::string& session) { return bySession(session) != nullptr; },
          [this](std::string_view user, Money returned) {
              if (auto* player = byName(user)) player->unreported.push_back({"refund", returned});
          }) {
    for (auto& player : players_) openWallets(player, brand_, ledger_);
}

Json House::answer(const Call& call, Ports ports, Clock::Time now, const std::string& outcome) {
    const std::lock_guard lock(mutex_);
    if (call.brand != brand_.name) return refused("client_not_verified");
    // The version's presence and type are checked first, since at() throws if the field is
    // missing.
    if (const auto fault = faultIn(call.fields, {{"version", Field::text}}); !fault.empty()) return refused(fault);
    if (call.fields.at("version") != servedVersion) return refused("version_incompatible");
    const Action* action = actionFor(call);
    if (!action) return refused("unknow_action");
    // This has to precede recognise(), which reads a login's `type` and `mobile` with at() and
    // relies on the login action to list them as fields.
    if (const auto fault = faultIn(call.fields, action->fields); !fault.empty()) return refused(fault);

    const auto who = recognise(call);
    if (const auto* error = std::get_if<std::string_view>(&who)) return refused(*error);
    auto& player = *std::get<Player*>(who);
    Context context{brand_, ledger_, jackpots_, tables_, games_, random_, ports, now, outcome, seed_, started_};
    context.account = player.account(walletOf(player, call.module, call.fields));
    // Every table catches up to `now`, not just the player's, before anything is settled or run.
    for (auto& [id, table] : tables_) table.catchUp(context);
    settleTickets(player, context);
    // What the last game left open is ended before the new one begins, so that its money is in the
    // balance that the reply reports.
    if (beginsAnew(call)) {
        finishBankerRounds(player, context);
        finishPokerHand(player, context);
        collect(player, context);
    }
    // Set only now, so that money moved by the steps above isn't recorded under this request.
    context.request = call.request;
    Json reply = action->run(player, call.fields, context);
    // emplace() leaves a status that the action has set, so a refusal from within an action keeps
    // its own.
    reply.emplace("status", "ok");
    // Read after the action has run, so that the balance includes its bets and wins.
    reply["user"]["pointa"] = ledger_.balance(context.account);
    return reply;
}

const Action* House::actionFor(const Call& call) const {
    // The first pass looks for an action made for this very game, the second for one that serves
    // all games. An action named "spin" with the suffix "2" answers only to "spin2".
    for (const std::string& game : {call.gameid(), std::string()})
        for (const Action& known : actions_)
            if (known.module == call.module && known.game == game &&
                call.action == std::string(known.name).append(known.suffix))
                return &known;
    return nullptr;
}

std::variant<Player*, std::string_view> House::recognise(const Call& call) {
    if (call.module == "lobby" && call.action == "login") {
        // A login is the one call that needs no session, as it creates one.
        if (call.fields.at("type") != "mobile") return "unknown_login_type";
        return logIn(call.fields.at("mobile"));
    }
    if (call.session.empty()) return "session_require";
    if (auto* player = bySession(call.session)) return player;
    return "unknown_session";
}

std::variant<Player*, std::string_view> House::logIn(const Json& credentials) {
    const auto fault = faultIn(
        credentials, {{"user", Field::text}, {"pass", Field::text}, {"mac", Field::text}, {"append", Field::text}});
    if (!fault.empty()) return fault;
    // A missing agency is treated like an empty text and passes; anything else must be a list.
    if (credentials.value("agency", Json("")) != "") {  // some brands send no agency, or an empty text
        if (const auto unlisted = faultIn(credentials, {{"agency", Field::list}}); !unlisted.empty()) return unlisted;
    }
    auto* player = byName(credentials.at("user").get<std::string>());
    // An unknown user and a wrong password get the same error, so the reply doesn't tell which
    // names exist.
    if (!player || !sameSecret(player->password, credentials.at("pass").get<std::string>())) return "invalid_user";
    player->session = randomKey(32);  // ends the player's session on any other device
    return player;
}

void House::transact(std::string_view user, Transaction transaction) {
    const std::lock_guard lock(mutex_);
    auto* player = byName(user);
    if (!player) return;
    const auto account = player->account(transaction.wallet);
    if (transaction.type == "withdrawal") {
        // A withdrawal takes no more than there is: 500 asked of a balance of 300 moves 300. The
        // reduced amount is also what goes into `unreported`.
        transaction.amount = std::min(transaction.amount, ledger_.balance(account));
        ledger_.move(account, "house", transaction.amount, transaction.type);
    } else {
        ledger_.move("house", account, transaction.amount, transaction.type);
    }
    player->unreported.push_back(transaction);
}

std::string House::openSession(std::string_view user) {
    const std::lock_guard lock(mutex_);
    auto* player = byName(user);
    // The assignment also yields the returned key. It replaces the old one, so an earlier session
    // of this player ends.
    return player ? player->session = randomKey(32) : "";
}

bool House::knows(std::string_view session) {
    const std::lock_guard lock(mutex_);
    return bySession(session) != nullptr;
}

void House::withGameServer(const std::function<void(multiplayer::GameServer&)>& use) {
    const std::lock_guard lock(mutex_);
    // `use` runs with the lock held and must not call this object's public methods.
    use(games_);
}

bool House::isInRound(std::string_view user) {
    const std::lock_guard lock(mutex_);
    const auto* player = byName(user);
    // The qualifier is needed because the method hides the free function of the same name.
    return player && standin::isInRound(*player, tables_, games_);
}

Ledger House::ledger() const {
    const std::lock_guard lock(mutex_);
    // Returns a copy, which the caller can read after the lock is released.
    return ledger_;
}

Money House::balance(const std::string& account) const {
    const std::lock_guard lock(mutex_);
    return ledger_.balance(account);
}

Player* House::byName(std::string_view user) {
    // The pointer leads into `players_`, and stays valid because no method adds or removes players
    // after construction.
    const auto found = std::ranges::find(players_, user, &Player::user);
    return found == players_.end() ? nullptr : &*found;
}

Player* House::bySession(std::string_view session) {
    // Players without a session are skipped, or an empty key would match the first of them.
    const auto found = std::ranges::find_if(
        players_, [&](const Player& player) { return !player.session.empty() && sameSecret(player.session, session); });
    return found == players_.end() ? nullptr : &*found;
}
}  // namespace standin
