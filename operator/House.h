// Answers every call: finds out which player sends it, and runs the action. Holds all players, balances and jackpots.
#pragma once

#include "operator/Action.h"
#include "operator/Call.h"
#include "operator/multiplayer/GameServer.h"
#include "operator/SharedTable.h"

#include <mutex>
#include <variant>

namespace standin {
class House {
public:
    House(const Brand& brand, std::uint64_t seed, std::time_t started);

    // `outcome` is the one that a test demands, or empty for a random one.
    Json answer(const Call& call, Ports ports, Clock::Time now, const std::string& outcome);

    void transact(std::string_view user, Transaction transaction);
    std::string openSession(std::string_view user);  // returns the session's key; empty if there is no such user
    bool knows(std::string_view session);            // whether the session hasn't ended
    bool isInRound(std::string_view user);
    Ledger ledger() const;
    Money balance(const std::string& account) const;
    void withGameServer(const std::function<void(multiplayer::GameServer&)>&);

private:
    const Action* actionFor(const Call& call) const;  // null if there is no such action
    Player* byName(std::string_view user);
    Player* bySession(std::string_view session);

    // The player who sends the request, or the error that refuses it.
    std::variant<Player*, std::string_view> recognise(const Call& call);
    std::variant<Player*, std::string_view> logIn(const Json& credentials);

    const Brand& brand_;
    const std::uint64_t seed_;
    const std::time_t started_;
    const std::vector<Action> actions_;

    mutable std::mutex mutex_;  // guards all members below
    std::vector<Player> players_;
    Ledger ledger_;
    Jackpots jackpots_;
    SharedTables tables_;
    Random random_;
    multiplayer::GameServer games_;
};
}  // namespace standin
