// A fishing table. It has no rounds: fish come and go, and players may shoot at any time. The requests are "shoot"
// {`shot`, `angle`, `power`} and "hit" {`shot`, `fish`}; `shot` is a number that the client gives each shot.
#pragma once

#include "operator/multiplayer/Table.h"
#include "rules/fishing/Sea.h"

namespace standin::multiplayer {
// The random win of a shot that has hit: nothing, or its cost times the fish's multiple.
Money prizeOf(const ::rules::fishing::Kind&, Money cost, Random&);

class FishingTable : public Table {
public:
    explicit FishingTable(const Setup&);

private:
    struct Fish {
        int id, kind, way;
        Clock::Time start;
    };
    struct Shot {
        int seat, number;
        double angle;
        Money cost;  // kept back from the player's deposit until the shot has ended
        Clock::Time at;
    };
    struct RobotState {
        int target = 0, power = 1, shots = 0;
        Clock::Time next{};
    };

    Json welcome(Person&) override;
    void handle(Person&, const std::string& event, const Json& data) override;
    void play() override;
    void onLeave(const Person&) override;
    void seatRobots() override;

    // ---- the sea
    void populate();
    void addSchool(Clock::Time start);
    std::optional<::rules::fishing::Pose> poseOf(const Fish&, Clock::Time) const;

    // ---- shots
    std::string accountAt(int seat) const;
    bool shoot(int seat, int number, double angle, int power);  // false if the shot is refused
    void hit(std::list<Shot>::iterator, int fish);
    void playRobot(int seat);
    void followRobotShots();

    void sendNews();

    std::vector<Fish> fish;
    std::list<Shot> shots;
    std::vector<std::vector<Clock::Time>> fired;  // when shots were fired in the last second, by seat
    std::vector<RobotState> robotStates;          // by seat
    Clock::Time nextSchool{}, nextNews{};
    int lastFish = 0;
    Json news = Json::object();
};
}  // namespace standin::multiplayer
