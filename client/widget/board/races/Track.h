// An animated scene with a race of horses or ravens. Each race is a new `TrackScene`, which slides in from the right
// and out again.
#pragma once

#include "client/widget/board/races/RaceRun.h"
#include "client/widget/board/Show.h"
#include "engine/display/Clip.h"
#include "engine/motion/Timer.h"

namespace boards {

class Track : public Show {
public:
    Track(const RaceSpec&, const TrackSpec&, const BoardSpec&);

    void open(Done) override;
    void showLastRound(const DrawResult&) override {}
    void run(const DrawResult&, Done) override;

private:
    const RaceSpec& race;
    const TrackSpec& spec;
    const BoardSpec& game;
};

// A racer with its shadow, its number and the dust behind it. The x of the node is that of the racer's breast. Until
// the start, the racer is drawn a little ahead of this place.
class Runner : public Node {
public:
    // Number 0: a guest, such as the joker.
    Runner(const Art& clip, Clock&, int number = 0, Spot tagAt = {}, bool hasBet = false);

    void start();
    void rush();
    void gild();
    void fall();
    void freeze();

    const int number;

private:
    void changeLook(const Art& look, double rate);

    Node& figure;
    Clip *trail, *shadow, *body;
    Node* tag = nullptr;
};

class TrackScene : public Node {
public:
    TrackScene(const RaceSpec&, const TrackSpec&, const DrawResult&);

    void runRace(Done);  // plays the countdown and the race, and then shows the result

    std::array<Runner*, track::racers> runners;
    Runner* guest = nullptr;
    Quad* finishLine = nullptr;

private:
    Image& putOwn(const Art&, double y);
    void start();
    void advance();
    void follow();
    void playScene();
    void addFinish();
    void gameEnd();
    void play(Name sound) const;

    const RaceSpec& race;
    const TrackSpec& spec;
    const DrawResult result;
    const std::string kind;  // the kind of race that is shown: "normal" if the track can't show the result's own kind
    RaceRun run;
    Timer racing;
    Done done;

    std::array<Image*, 2> grounds, farRails, nearRails;
    std::vector<Clip*> gates;
    // Nodes that scroll away with the start or the finish, each with its x before that.
    std::vector<std::pair<Node*, double>> atStart, atFinish;
};

}  // namespace boards
