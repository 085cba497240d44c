// A table at which hands are played: whose turn it is until when, and what a hand pays.
#pragma once

#include "operator/multiplayer/Table.h"

namespace standin::multiplayer {
// Nobody pays more than he has: the winners bear that in proportion, odd units in the order of their seats.
Round::Incomes withinDeposits(Round::Incomes, const std::vector<Deal::Player>&);

class HandTable : public Table {
public:
    HandTable(const Site&, const Rules&);

    Json suggestion(std::string_view user) const override;  // what a robot would do in his place now

private:
    struct Player {
        int seat;
        Person* person;  // null: the seat's robot
        std::optional<Clock::Time> actsAt{};
    };

    Json greet(Person&) override;
    void hear(Person&, const std::string& event, const Json& data) override;
    void play() override;
    void parted(const Person&) override;
    bool plays(const Person& person) const override { return running && playerOf(person) != Round::watcher; }
    void seatRobots() override;

    int playerOf(const Person&) const;  // in the running or the last hand; `Round::watcher`: he isn't in it
    std::string accountOf(const Player&) const;
    using Table::accountOf;

    // ---- hands (HandTable.cpp)
    void beginIfDue();
    void begin();
    Deal dealFor(const std::string& script);
    bool hasTurn(int player) const;
    void act(Person&, const Json& data);
    void beReady(Person&);
    void playDue();
    void changed();
    void settle(const Round::Incomes&);
    Clock::Time nextDeal() const;

    // ---- what is told (TableViews.cpp)
    bool outside(const Person&) const;  // another plays the hand in his seat, and he hears nothing of it
    Json viewFor(const Person&) const override;
    Json seatView(int seat) const override;
    void tellOfHand(const std::vector<Round::Event>&) const;

    const Rules& rules;
    std::unique_ptr<Round> round;  // stays in view until the next is dealt
    bool running = false;
    std::vector<Player> players;
    Round::Incomes incomes;
    Clock::Time pausedUntil{};
    std::optional<Clock::Time> dropAt;
    struct {
        int id = 0;
        Round::Turn told{-1, {}};
        Clock::Time until{};
    } turn;
};
}  // namespace standin::multiplayer
