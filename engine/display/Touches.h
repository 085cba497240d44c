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

    void hover(Node* target);  // what the mouse is over, or null
    void claim(int finger, Node& by);
    void withdraw(const Node&, Gone);

    void shield(const Rect& place);  // for a moment nothing there can be touched
    void ask(const Node&);           // can't be touched by a finger that is tapping there anyway, until it has paused
    bool shielded(Point) const;

    void look();  // in every tick, at what lies where the finger last tapped

private:
    struct Finger {
        int id;
        Node* target;
        Point at, begin;
        bool alone = false;  // claimed: only the target hears of it
        bool lost = false;   // to be cancelled once all have heard what is being told
    };
    struct Tap {
        const Node* control;  // null: there was none, or it has gone
        Point at;
        Rect area;            // of the control
        const Node* beneath;  // the control that lies there now
        std::int64_t came;    // when that did
        std::int64_t tapped;  // when a finger last came down there, heard or not
    };
    struct Shield {
        Rect place;
        std::int64_t until;
        const Node* asks = nullptr;  // if given, only this is shielded, and each further tap puts the end off
    };
    struct Trace {  // of a finger that has come down, heard or not
        Point at;
        std::int64_t when;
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
    static const Node* controlOf(const Node* touched);
    void trace(Point at);
    bool forNobody(const Step&);
    void begin(const Step&, std::vector<Message>&);
    void proceed(const Step&, std::vector<Message>&);
    void cancel(std::vector<Finger>::iterator, const Node* except = nullptr);
    bool holds(const Message&);
    void send(const std::vector<Message>&, const Node* except = nullptr);

    Node& root;
    std::function<void(Node*)> begins;
    std::vector<Finger> fingers;
    std::optional<Tap> latest;
    std::vector<Shield> shields;
    std::vector<Trace> traces;
    std::vector<Step> steps;
    std::vector<Node*> hovered;  // from the root
    int sending = 0;
};
