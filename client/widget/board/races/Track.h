// The race of horses or ravens. Every race has a scene of its own, which slides in from the right and out again.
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
    void rest(const Result&) override {}
    void run(const Result&, Done) override;

private:
    const RaceSpec& race;
    const TrackSpec& spec;
    const BoardSpec& game;
};

// A racer with its shadow, its number and the traces that it leaves. Its x is that of its breast, which stands at the
// gate before the race.
class Runner : public Node {
public:
    Runner(const Art& clip, Clock&, int number = 0, Spot tagAt = {}, bool hasBet = false);  // a guest has no number

    void start();
    void rush();
    void gild();
    void fall();
    void freeze();

    const int number;

private:
    void wear(const Art& look, double rate);

    Node& figure;
    Clip *trail, *shadow, *body;
    Node* tag = nullptr;
};

class TrackScene : public Node {
public:
    TrackScene(const RaceSpec&, const TrackSpec&, const Result&);

    void runRace(Done);  // the countdown, the race, its result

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
    const Result result;
    const std::string kind;  // of the race; "normal" if the track can't show the result's own kind
    RaceRun run;
    Timer racing;
    Done done;

    std::array<Image*, 2> grounds, farRails, nearRails;
    std::vector<Clip*> gates;
    std::vector<std::pair<Node*, double>> atStart, atFinish;  // with each node's x before it scrolls
};

}  // namespace boards
