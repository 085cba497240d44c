// A table at which hands are played. It keeps the time of each turn, and pays out the hands.
#pragma once

#include "operator/multiplayer/Table.h"

namespace standin::multiplayer {
// Limits each loss to the player's deposit. The missing amount is taken from the winners in proportion to their wins;
// indivisible units are assigned in the order of seats.
Round::Incomes withinDeposits(Round::Incomes, const std::vector<Deal::Player>&);

class HandTable : public Table {
public:
    HandTable(const Setup&, const Rules&);

    Json suggestion(std::string_view user) const override;  // the move that a robot would make now in the user's place

private:
    struct Player {
        int seat;
        Person* person;  // null for a robot
        std::optional<Clock::Time> actsAt{};
    };

    Json welcome(Person&) override;
    void handle(Person&, const std::string& event, const Json& data) override;
    void play() override;
    void onLeave(const Person&) override;
    bool plays(const Person& person) const override { return running && playerOf(person) != Round::watcher; }
    void seatRobots() override;

    // The person's number in the present or the last hand, or `Round::watcher` if the person isn't in it.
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
    void showNewcomers();

    // ---- Messages to people (TableViews.cpp)

    // Whether the person has taken a seat whose former holder, or a robot, is still in a hand. Until this hand ends,
    // the person is sent nothing about it.
    bool seatStillPlayed(const Person&) const;
    Json viewFor(const Person&) const override;
    Json seatView(int seat) const override;
    Json seatView(int seat, const Person* holder, bool inHand) const;
    void sendEvents(const std::vector<Round::Event>&) const;

    const Rules& rules;
    std::unique_ptr<Round> round;  // the present or the last hand; it stays visible until the next is dealt
    bool running = false;
    // A hand runs, or people still read its result beside the names of those who have played it.
    bool handShown = false;
    std::vector<Player> players;
    Round::Incomes incomes;
    Clock::Time pausedUntil{};
    std::optional<Clock::Time> dropAt;  // when the scripted outcome "drop" cuts the connections of all who play
    struct {
        int id = 0;
        Round::Turn current{-1, {}};
        Clock::Time until{};
    } turn;
};
}  // namespace standin::multiplayer
