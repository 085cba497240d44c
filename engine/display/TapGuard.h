// Ignores taps that the player can't have meant for the control that lies there: he was tapping another one in this
// place, or hasn't seen yet what has appeared.
#pragma once

#include "engine/display/Touch.h"

#include <cstdint>
#include <vector>

class TapGuard {
public:
    explicit TapGuard(Node& root) : root(root) {}

    void shield(const Rect& place, double seconds);  // for so long nothing there can be touched
    bool shielded(Point) const;
    // Treats the control as if it had just appeared by itself, but for those of its parts that cost nothing.
    void treatAsNew(const Node& control);
    // Whether nothing that the player touches in this node can cost money, because the node or one that holds it is
    // marked so. Only nodes in `within` count.
    static bool isHarmless(const Node*, const Node* within = nullptr);

    // ---- fingers
    bool admit(Point);                        // notes a tap, and returns false if it is to be ignored
    void accept(const Node* control, Point);  // a tap that isn't ignored goes to this control, or to none
    // A finger that was on this control is lifted. `dragged`: it has scrolled or moved something, however little.
    void lifted(const Node* control, Point begin, bool dragged);
    void forget() { runs.clear(); }  // all earlier taps

    // ---- the stage
    void noteWhatLiesBeneath();  // called in every tick: finds the controls where the player has tapped last
    void removed(const Node&);

private:
    // A run of taps in one place, and the control that lies there now.
    struct Run {
        // The control that got the taps. Null if there was none, or if it was removed or has got another meaning since.
        const Node* control;
        Point at;             // of the latest tap that wasn't ignored
        Rect area;            // of `control` at that time
        int taps;             // that weren't ignored, since the last pause
        std::int64_t tapped;  // when a finger was last there, even if its tap was ignored
        const Node* beneath;  // the control that lies there now
        std::int64_t beneathSince;
        bool looked;       // whether the player had paused when that control appeared
        bool off = false;  // whether `control` is hidden or switched off

        bool goesOnAt(Point) const;  // whether a tap there is one more of this run
    };
    struct Shield {
        Rect place;
        std::int64_t since;
        int ticks;

        bool lasts() const;
    };

    const Node* controlAt(Point) const;
    std::int64_t sinceLastTap() const;
    Run* continuedAt(Point, bool paused);  // the run that a tap there goes on with; null: the player has looked
    bool hasSeen(const Run&, Point, std::int64_t pause) const;
    void noteWhatLiesBeneath(Run&);
    void noteChange(Run&);

    Node& root;
    std::vector<Run> runs;  // the latest first; two, since a player may tap on with both thumbs by turns
    std::vector<Shield> shields;
    std::int64_t heard = 0;  // when a finger has last come down or been lifted, but for taps that were ignored
};
