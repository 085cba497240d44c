// A table at which hands are played: whose turn it is until when, and what a hand pays.
#pragma once

#include "operator/multiplayer/Table.h"

namespace standin::multiplayer {
// Nobody pays more than he has. The winners bear what is missing in proportion; odd units go in the order of their
// seats.
Round::Incomes withinDeposits(Round::Incomes, const std::vector<Deal::Player>&);

class HandTable : public Table {
public:
    HandTable(const Site&, const Rules&);

    Json suggestion(std::string_view user) const override;  // what a robot would do now in the user's place

private:
    struct Player {
        int seat;
        Person* person;  // null: a robot
        std::optional<Clock::Time> actsAt{};
    };

    Json greet(Person&) override;
    void hear(Person&, const std::string& event, const Json& data) override;
    void play() override;
    void parted(const Person&) override;
    bool plays(const Person& person) const override { return running && playerOf(person) != Round::watcher; }
    void seatRobots() override;

    // The person's number in the running or the last hand; `Round::watcher`: he isn't in it.
    int playerOf(const Person&) const;
    std::string accountOf(const Player&) const;
    using Table::accountOf;

    // ---- Hands (HandTable.cpp)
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

    // ---- What is told (TableViews.cpp)

    // Whether another plays the hand in the person's seat. Then he hears nothing of that hand.
    bool outside(const Person&) const;
    Json viewFor(const Person&) const override;
    Json seatView(int seat) const override;
    void tellOfHand(const std::vector<Round::Event>&) const;

    const Rules& rules;
    std::unique_ptr<Round> round;  // the running or the last hand: it stays in view until the next is dealt
    bool running = false;
    std::vector<Player> players;
    Round::Incomes incomes;
    Clock::Time pausedUntil{};
    std::optional<Clock::Time> dropAt;  // when the script "drop" closes the line of everybody who plays
    struct {
        int id = 0;
        Round::Turn told{-1, {}};
        Clock::Time until{};
    } turn;
};
}  // namespace standin::multiplayer
