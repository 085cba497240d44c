// Follows each finger from where it begins to its end, and tells the nodes.
#pragma once

#include "engine/display/Touch.h"

#include <cstdint>
#include <functional>
#include <optional>
#include <vector>

class Touches {
public:
    static constexpr int deliberate = -1;  // the finger of a script, which looks before each tap

    // `begins` is told the node on which a finger comes down, before that node is; null: there is none.
    Touches(Node& root, std::function<void(Node* target)> begins);

    // What happened to the fingers, in order. A call of a node tells one phase of each finger: several moves make one.
    void add(int finger, Touch::Phase, Point at);
    void cancelAll();
    void deliver();  // what was added

    // The control that a finger on this node means: the innermost node that listens to fingers. It stays the same when
    // the pictures in it change. Null: there is none.
    static Node* controlOf(Node* touched);

    void hover(Node* target);  // what the mouse is over, or null
    void claim(int finger, Node& by);
    void withdraw(const Node&, Gone);

    void shield(const Rect& place);  // for a moment nothing there can be touched
    bool shielded(Point) const;
    void treatAsNew(const Node& control);  // as if it had appeared there only now, by itself

    void noteWhatLiesBeneath();  // the place of the latest tap; called in every tick

private:
    struct Finger {
        int id;
        Node* target;
        Point at, begin;
        bool alone = false;  // claimed: only the target hears of it
        bool lost = false;   // to be cancelled once all have heard what is being told
    };
    // A run of taps in one place, and the control that lies there now.
    struct Run {
        const Node* control;       // that got the taps; null: there was none, or it has been removed
        Point at;                  // of the latest tap that wasn't ignored
        Rect area;                 // of `control` at that time
        std::int64_t effectUntil;  // what appears until then is an effect of that tap
        std::int64_t tapped;       // when a finger was last there, ignored or not
        const Node* beneath;       // the control that lies there now
        std::int64_t beneathSince;
    };
    struct Shield {
        Rect place;
        std::int64_t until;
    };
    struct Step {
        int finger;
        Touch::Phase phase;
        Point at;
    };
    struct Message {
        Touch touch;
        std::vector<Node*> route;  // from the root to the target
    };

    std::vector<Finger>::iterator find(int id);
    bool isUnintended(Point at);
    void beginRun(Node* touched, Point at);
    void begin(const Step&, std::vector<Message>&);
    void proceed(const Step&, std::vector<Message>&);
    void cancel(std::vector<Finger>::iterator, const Node* except = nullptr);
    void cancelOn(const Node&, Gone);
    bool holds(const Message&);
    void send(const std::vector<Message>&, const Node* except = nullptr);

    Node& root;
    std::function<void(Node*)> begins;
    std::vector<Finger> fingers;
    std::optional<Run> run;
    std::vector<Shield> shields;
    std::vector<Step> steps;
    std::vector<Node*> hovered;  // from the root
    int sending = 0;
};
