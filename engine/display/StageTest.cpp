/*
 * Plays fingers, mouse and keys on a small tree of nodes that write down what they hear, and
 * compares the resulting strings. A touch of `a` or `b` is also heard by the nodes that it stands
 * in, so the record of `screen` can tell the story of a whole case. The tables of cases play each
 * case on a new `Screen`. The later tests are about taps that follow a change: whether one counts
 * depends on the time since then, on where the earlier taps lay and on the kind of control.
 */
#include "engine/display/Stage.h"

#include "engine/display/Image.h"

#include <gtest/gtest.h>

namespace {

// A node that records the touches that it gets: "a+ a~ a- ax" for a touch of `a` that began, moved, ended, was
// cancelled.
struct Area : Node {
    std::string name, heard;
    Rect area;
    std::function<void(std::span<const Touch>)> then;

    explicit Area(std::string name, Rect area = {}) : name(std::move(name)), area(area) {}
    Rect contents() const override { return area; }
    void touched(std::span<const Touch> touches) override {
        for (const Touch& t : touches) {
            // A space parts calls, not touches: two fingers that begin in one call give "a+b+", in
            // two calls "a+ b+".
            if (!heard.empty() && &t == &touches.front()) heard += ' ';
            // The target needn't be this node: the screen writes "a+" for a touch of `a`. A target
            // that isn't an `Area`, such as a `Quad`, becomes "picture".
            const auto* area = dynamic_cast<Area*>(&t.target);
            heard += area ? area->name : "picture";
            heard += "+~-x"[t.phase];
        }
        if (then && !touches.empty()) then(touches);
    }
    void pressed(const KeyPress& key) override { heard += key.text; }
    void focused(bool on) override { heard += on ? "[" : "]"; }
    void hovered(bool on) override { heard += on ? "<" : ">"; }
};

// A screen with two controls beside each other, `a` at the left in a panel of its own. `cover` doesn't cover them yet.
struct Screen {
    // Must be declared first, as the references below are set up from its root in the order of
    // declaration. That order also puts `cover` above `b`, and `b` above `panel`.
    Stage stage;
    Area& screen = stage.root().make<Area>("screen");
    Area& panel = screen.make<Area>("panel");
    Area& a = panel.make<Area>("a", Rect{0, 0, 100, 100});
    Area& b = screen.make<Area>("b", Rect{200, 0, 100, 100});
    Area& cover = screen.make<Area>("cover", Rect{0, 0, 0, 0});

    // `press`, `move` and `release` each let one tick pass, in which the input is played. A tap
    // thus takes two ticks. Tests that want several inputs in one tick call the stage directly for
    // all but the last.
    void press(double x, double y = 50, int finger = 0) { stage.press({x, y}, finger), stage.tick(); }
    void move(double x, double y = 50, int finger = 0) { stage.move({x, y}, finger), stage.tick(); }
    void release(int finger = 0) { stage.release(finger), stage.tick(); }
    void drag(double from, double to) { press(from), move(to), release(); }
};

}  // namespace

TEST(Touch, ReachesTheNodeOnWhichItBegan) {
    struct {
        const char* name;
        void (*play)(Screen&);
        const char* heard;  // the events that the screen gets
    } const cases[] = {
        {"a tap", [](Screen& s) { s.press(50), s.release(); }, "a+ a-"},
        {"a tap within one tick takes two calls",
         [](Screen& s) {
             s.stage.press({50, 50}), s.release();
         },
         "a+ a-"},
        {"one that slides in is where it will be",
         [](Screen& s) {
             // `a` sets out 400 to the right of its place at 0. Only one of the two taps is heard:
             // the one at 50, where it will rest, and not the one at 450, where it starts.
             s.a.slideIn({400, 0}, 1), s.press(50), s.release(), s.press(450), s.release();
         },
         "a+ a-"},
        {"one that was sent back on its way is where it is seen",
         [](Screen& s) {
             s.a.slideIn({400, 0}, 1), s.stage.runFor(0.1);
             // Sent to 0 by a tween, `a` counts where it stands after 0.1 s, still far to the
             // right, so 450 hits it. The tap at 99 would hit it at its goal, 0 to 100, but
             // nothing is heard of that.
             s.a.scope().clock().tween(s.a, 1, {{Property::x, 0}, {Property::y, 0}});
             s.press(450), s.release(), s.press(99), s.release();
         },
         "a+ a-"},
        {"kept to the end, wherever the finger goes", [](Screen& s) { s.drag(50, 250); }, "a+ a~ a-"},
        {"many moves of a tick are one",
         [](Screen& s) {
             s.press(50), s.stage.move({60, 50}), s.move(70);
         },
         "a+ a~"},
        {"two fingers in one tick, one call",
         [](Screen& s) {
             s.stage.press({50, 50}, 1), s.press(250, 50, 2);
             s.stage.move({60, 50}, 1), s.move(260, 50, 2);
         },
         "a+b+ a~b~"},
        {"nothing there", [](Screen& s) { s.drag(150, 50); }, ""},
        {"a later child lies above",
         [](Screen& s) {
             s.cover.area = {0, 0, 100, 100}, s.press(50);
         },
         "cover+"},
        {"raised, an earlier one does", [](Screen& s) { s.b.x(-200), s.b.raise(), s.panel.raise(), s.press(50); },
         "a+"},
        {"a picture that is switched off lets touches through",
         [](Screen& s) { s.screen.make<Quad>(100, 100).touchable(false), s.press(50); }, "a+"},
        {"a control that is switched off leaves them to what it stands in",
         [](Screen& s) {
             // `cover` handles touches, unlike the picture above, so switching it off opens no way
             // to `a` beneath it: the touch goes to its parent.
             s.cover.area = {0, 0, 100, 100}, s.cover.touchable(false), s.press(50);
         },
         "screen+"},
        {"a hidden one takes none", [](Screen& s) { s.panel.visible(false), s.press(50); }, ""},
        {"a transparent one does", [](Screen& s) { s.panel.alpha(0), s.press(50); }, "a+"},
        {"a flat one takes none", [](Screen& s) { s.panel.scaleX(0), s.press(0); }, ""},
        {"clipped away",
         [](Screen& s) {
             s.panel.clipRect(Rect{0, 0, 40, 40}), s.press(50), s.release(), s.press(30, 30);
         },
         "a+"},
        {"as one, a container stands for its children", [](Screen& s) { s.panel.touchAsOne(true), s.press(50); },
         "panel+"},
        {"turned and scaled",
         [](Screen& s) {
             // A point (x, y) of the panel lands at (500 - 2y, 300 + 2x), so `a` covers 300 to 500
             // both ways. (350, 450) is its point (75, 75), while (550, 450) lies outside.
             s.panel.at(500, 300), s.panel.rotation(Angle::degrees(90)), s.panel.scale(2);
             s.press(350, 450), s.release(), s.press(550, 450);
         },
         "a+ a-"},
        {"hidden meanwhile, it is cancelled once",
         [](Screen& s) { s.press(50), s.panel.visible(false), s.panel.visible(true), s.move(60), s.release(); },
         "a+ ax"},
        {"so it is when it becomes untouchable",
         [](Screen& s) { s.press(50), s.a.touchable(false), s.panel.touchable(false), s.release(); }, "a+ ax"},
        {"and when its panel stands for it",
         [](Screen& s) { s.press(50), s.panel.touchAsOne(true), s.panel.touchAsOne(true), s.release(); }, "a+ ax"},
        {"taken away", [](Screen& s) { s.press(50), s.a.take().reset(), s.release(); }, "a+ ax"},
        {"disposed of with its panel", [](Screen& s) { s.press(50), s.panel.dispose(), s.release(); }, "a+ ax"},
        {"hiding another changes nothing", [](Screen& s) { s.press(50), s.b.visible(false), s.release(); }, "a+ a-"},
        {"a handler that locks its own control hears of it afterwards",
         [](Screen& s) {
             // The lock comes while `a` is still hearing "a+". If the touch were cancelled within
             // this call, the screen would hear "ax" before "a+", so the cancellation has to wait
             // until the call is over.
             s.a.then = [&](auto) { s.a.touchable(false); };
             s.press(50), s.release();
         },
         "a+ ax"},
        {"of two fingers lifted in one tick, the second is cancelled if the first switches its control off",
         [](Screen& s) {
             s.press(50, 50, 1), s.press(250, 50, 2);
             // Set after the presses, so that it first acts on the release of finger 1. `b` is
             // locked before the end of finger 2 is passed on, and so hears a cancellation
             // instead.
             s.a.then = [&](auto) { s.b.touchable(false); };
             s.stage.release(1), s.release(2);
         },
         "a+ b+ a- bx"},
        {"also if the first then takes it off the stage",
         [](Screen& s) {
             s.press(50, 50, 1), s.press(250, 50, 2);
             std::unique_ptr<Node> kept;
             // Taking `b` away cancels its touch at once, within the call of `a`. The screen hears
             // of the end at `a` only after that, which is why "bx" stands before "a-". `kept`
             // owns the node meanwhile.
             s.a.then = [&](auto) { s.b.touchable(false), kept = s.b.take(); };
             s.release(1);
         },
         "a+ b+ bx a-"},
        {"also when both lie on one control",
         [](Screen& s) {
             s.press(50, 50, 1), s.press(60, 50, 2);
             s.a.then = [&](auto) { s.a.touchable(false); };
             s.stage.release(1), s.release(2);
         },
         "a+ a+ a- ax"},
        {"the application lost its focus",
         [](Screen& s) { s.press(50), s.stage.cancelTouches(), s.stage.tick(), s.release(); }, "a+ ax"},
        {"an end that got lost", [](Screen& s) { s.press(50), s.press(250), s.release(); }, "a+ ax b+ b-"},
        {"the panel claims a drag for itself: the others are cancelled and hear no more",
         [](Screen& s) {
             // The panel hears a move after `a` and before the screen. By claiming the touch there
             // it also keeps "a~" from the screen, which hears "ax" instead.
             s.panel.then = [&](auto touches) {
                 if (touches[0].phase == Touch::moved) s.stage.claim(touches[0], s.panel);
             };
             s.drag(50, 60);
         },
         "a+ ax"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Screen screen;
        c.play(screen);
        EXPECT_EQ(screen.screen.heard, c.heard);
    }
}

TEST(Touch, ReachesOnlyTheNodeThatClaimedIt) {
    Screen s;
    s.panel.then = [&](auto touches) {
        // From the claim on, the target is the panel itself. Without the second condition it would
        // claim the touch again with each further move.
        if (touches[0].phase == Touch::moved && &touches[0].target != &s.panel) s.stage.claim(touches[0], s.panel);
    };
    s.press(50), s.move(60), s.move(70), s.release();
    EXPECT_EQ(s.a.heard, "a+ a~ ax");
    EXPECT_EQ(s.panel.heard, "a+ a~ panel~ panel-");
}

TEST(Touch, EndsWhenTheNodeThatClaimedItIsDisposed) {
    Screen s;
    s.panel.then = [&](auto touches) {
        if (touches[0].phase == Touch::moved) s.stage.claim(touches[0], s.panel);
    };
    s.a.then = [&](auto touches) {
        // The panel goes while its own claim is still cancelling the touch for `a`, which stands
        // in it and goes with it. The move to 70 and the end then have no node left to reach.
        if (touches[0].phase == Touch::cancelled) s.panel.dispose();
    };
    s.press(50), s.move(60), s.move(70), s.release();
    EXPECT_EQ(s.screen.heard, "a+ ax");
}

TEST(Touch, HasItsPresentPreviousAndFirstPlace) {
    Screen s;
    s.press(50), s.move(60);
    Point at, before, begin;
    // Set only now, so that it sees just the last move: from 60 to 75, begun at 50.
    s.a.then = [&](auto t) { at = t[0].at, before = t[0].before, begin = t[0].begin; };
    s.move(75, 80);
    EXPECT_EQ(at, (Point{75, 80}));
    EXPECT_EQ(before, (Point{60, 50}));
    EXPECT_EQ(begin, (Point{50, 50}));
}

TEST(Tap, ReachesOnlyNodesThatAFingerCouldTouch) {
    struct {
        const char* name;
        void (*set)(Screen&);
        bool reached;
    } const cases[] = {
        {"free", [](Screen&) {}, true},
        {"covered",
         [](Screen& s) {
             s.cover.area = {0, 0, 960, 640};
         },
         false},
        {"covered by a picture that lets touches through",
         [](Screen& s) { s.screen.make<Quad>(960, 640).touchable(false); }, true},
        {"covered at its edge only",
         [](Screen& s) {
             // `tap` aims at the middle of `a`, at 50, which a cover that ends at 40 leaves free.
             // With the panel at -60, two cases further on, that middle lies at -10, off the
             // stage.
             s.cover.area = {0, 0, 40, 100};
         },
         true},
        {"hidden", [](Screen& s) { s.screen.visible(false); }, false},
        {"beyond the edge of the stage", [](Screen& s) { s.panel.x(-60); }, false},
        {"locked with its panel", [](Screen& s) { s.panel.touchAsOne(true); }, false},
        {"off the stage", [](Screen& s) { s.a.dispose(); }, false},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Screen s;
        c.set(s);
        EXPECT_EQ(s.stage.tap(s.a), c.reached);
        s.stage.tick();
        EXPECT_EQ(s.screen.heard, c.reached ? "a+ a-" : "");
    }
}

TEST(Focus, EndsWithATouchElsewhereOrWhenTheFieldIsGone) {
    struct {
        const char* name;
        void (*play)(Screen&);
        const char* heard;
    } const cases[] = {
        {"keys reach it", [](Screen& s) { s.stage.pressKey({.text = "x"}), s.stage.tick(); }, "[x"},
        {"touched itself, it stays", [](Screen& s) { s.press(250); }, "[ b+"},
        {"touched elsewhere", [](Screen& s) { s.press(50); }, "[]"},
        {"touched beside everything", [](Screen& s) { s.press(500); }, "[]"},
        {"given back by a button that goes, and is tapped once more",
         [](Screen& s) {
             // The first press ends the focus, and the release gives it back to `b`. The next
             // press falls where `a` has just vanished. It is ignored as a quick second tap, so it
             // doesn't end the focus as a touch of empty ground does.
             s.a.then = [&](auto touches) {
                 if (touches[0].phase == Touch::ended) s.a.visible(false), s.stage.focus(&s.b);
             };
             s.press(50), s.release(), s.press(50);
         },
         "[]["},
        {"hidden", [](Screen& s) { s.screen.visible(false); }, "[]"},
        {"removed", [](Screen& s) { s.screen.dispose(); }, "[]"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Screen s;
        std::string free;
        s.stage.keyPressed.connect(s.stage.scope(), [&](const KeyPress& key) { free += key.text; });
        s.stage.focus(&s.b);
        c.play(s);
        EXPECT_EQ(s.b.heard, c.heard);
        // Read before the last key: if `b` has kept the focus, it gets the "y" itself, and `free`
        // stays empty.
        const bool kept = s.stage.focus();
        s.stage.pressKey({.text = "y"}), s.stage.tick();
        EXPECT_EQ(free, kept ? "" : "y");
    }
}

// A quick second tap is meant for the control that got the first.
TEST(SecondTap, ReachesTheSameControlOrNone) {
    struct {
        const char* name;
        void (*then)(Screen&);  // what happens on the screen once `a` has acted on the first tap
        double pause, x;        // the seconds until the second tap, and its place
        const char* heard;      // the events of the second tap that reach the screen
        // 110 lies beyond `a`, which ends at 100. In the case with the small control, `b` moves to
        // 90 to 190 and lies over the edge of `a`, so that 95 hits `b`.
        double end = 50;        // where the finger of the first tap was lifted
    } const cases[] = {
        {"it is still there", [](Screen&) {}, 0.1, 50, "a+"},
        {"the first slid off it", [](Screen&) {}, 0.1, 90, "a+", 110},
        {"beside it, on another that is smaller than a finger", [](Screen& s) { s.b.x(-110); }, 0.1, 95, "b+"},
        {"it is hidden", [](Screen& s) { s.a.visible(false); }, 0.1, 50, ""},
        {"it is hidden, and the first slid far off it", [](Screen& s) { s.a.visible(false); }, 0.1, 50, "", 150},
        {"it has gone", [](Screen& s) { s.a.dispose(); }, 0.1, 50, ""},
        {"it is locked", [](Screen& s) { s.a.touchable(false); }, 0.1, 50, ""},
        {"it slides away", [](Screen& s) { s.a.y(200); }, 0.1, 50, ""},
        {"it is covered",
         [](Screen& s) {
             s.cover.area = {0, 0, 100, 100};
         },
         0.1, 50, ""},
        {"it has slid a little, and the finger follows", [](Screen& s) { s.a.x(70); }, 0.1, 90, "a+"},
        {"it was locked for a while", [](Screen& s) { s.a.touchable(false), s.stage.tick(), s.a.touchable(true); }, 0.1,
         50, ""},
        {"elsewhere", [](Screen& s) { s.a.visible(false); }, 0.1, 250, "b+"},
        {"soon after", [](Screen& s) { s.a.visible(false); }, 0.5, 50, ""},
        {"after a pause", [](Screen& s) { s.a.visible(false); }, 0.9, 50, "beneath+"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Screen s;
        // Put below the panel, and so under `a`, to catch a tap at 50 that falls through. An empty
        // result therefore means that the tap was swallowed, not that nothing lay there.
        s.screen.add(std::make_unique<Area>("beneath", Rect{0, 0, 190, 300}), &s.panel);
        s.a.then = [&](auto touches) {
            if (touches[0].phase == Touch::ended) c.then(s);
        };
        s.drag(50, c.end);
        s.screen.heard.clear();
        // The release before and the press after take a tick each, and both are taken off the
        // pause.
        s.stage.runFor(c.pause - 2. / ticksPerSecond);
        s.press(c.x);
        EXPECT_EQ(s.screen.heard, c.heard);
    }
}

TEST(SecondTap, ReachesWhatLiesBesideAControlThatHasGone) {
    constexpr struct {
        const char* name;
        double x;  // where the second tap lies
        const char* heard;
    } cases[] = {
        {"where the control was", 20, "a+ a-"},
        {"just missing it", 62, "a+ a-"},
        {"beside it", 80, "a+ a- beneath+"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Screen s;
        s.screen.add(std::make_unique<Area>("beneath", Rect{0, 0, 190, 300}), &s.panel);
        // `a` is only 60 wide here and vanishes after the tap at 50. At 62 the second tap is still
        // ignored, at 80 it isn't: the place that is kept from taps reaches a little beyond the
        // control.
        s.a.area = {0, 0, 60, 100};
        s.a.then = [&](auto touches) {
            if (touches[0].phase == Touch::ended) s.a.visible(false);
        };
        s.press(50), s.release(), s.press(c.x);
        EXPECT_EQ(s.screen.heard, c.heard);
    }
}

TEST(SecondTap, IsIgnoredLikeAllThatFollowUntilThePlayerHasSeenWhatLiesThere) {
    constexpr struct {
        const char* name;
        int taps;
        // Counted from the first tap, which hides `a`: at 0.2 s apart, the fourth tap comes after
        // 0.6 s and is ignored. At 0.3 s apart it comes after 0.9 s, when what lies beneath has
        // been in view for long enough, and is heard.
        double apart;  // the seconds between the taps
        const char* heard;
    } cases[] = {
        {"two without haste", 2, 0.6, "a+ a-"},
        {"four in haste", 4, 0.2, "a+ a-"},
        {"until the player must have seen it", 4, 0.3, "a+ a- beneath+ beneath-"},
        {"who pauses is heard at once", 2, 0.9, "a+ a- beneath+ beneath-"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Screen s;
        s.screen.add(std::make_unique<Area>("beneath", Rect{0, 0, 190, 300}), &s.panel);
        s.a.then = [&](auto touches) {
            if (touches[0].phase == Touch::ended) s.a.visible(false);
        };
        for (int tap = 0; tap < c.taps; ++tap) {
            s.press(50), s.release();
            s.stage.runFor(c.apart - 2. / ticksPerSecond);
        }
        EXPECT_EQ(s.screen.heard, c.heard);
    }
}

// A player may go on tapping while waiting for something. If another control appears instead, it mustn't react before
// the player can have seen it.
TEST(LaterTap, ReachesNoControlThatHasOnlyJustAppeared) {
    // A whole minute, so that the later tap can't pass for a quick second one. What counts is that
    // the last tap lay where the new control comes.
    constexpr double comes = 60;
    struct {
        const char* name;
        void (*come)(Screen&);
        // Moved by -200, `b` covers 0 to 100, the place of the last tap at 50. A tap at 20 is
        // ignored too, as it would hit the same new control. Moved by -40, `b` covers 160 to 260,
        // where nobody has tapped, so 170 counts at once.
        double after, x;  // when and where the later tap comes
        const char* heard;
    } const cases[] = {
        {"at once", [](Screen& s) { s.b.x(-200); }, 0.1, 50, ""},
        {"once he has seen it", [](Screen& s) { s.b.x(-200); }, 0.45, 50, "b+"},
        {"elsewhere", [](Screen& s) { s.b.x(-200); }, 0.1, 20, ""},
        {"beside it", [](Screen& s) { s.b.x(-40); }, 0.1, 170, "b+"},
        {"what he tapped is back", [](Screen& s) { s.a.visible(true); }, 0.1, 50, ""},
        {"where whoever taps on wants the same again", [](Screen& s) { s.a.goesOn(true), s.a.visible(true); }, 0.1, 50,
         "a+"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Screen s;
        s.press(50), s.release();
        s.a.visible(false);
        s.stage.runFor(comes);
        c.come(s);
        s.stage.runFor(c.after);
        s.screen.heard.clear();
        s.press(c.x);
        EXPECT_EQ(s.screen.heard, c.heard);
    }
}

// A player who keeps tapping has seen a control after 0.75 s, and one who pauses before each tap at once.
TEST(LaterTap, ReachesAControlThatAppearedWhileThePlayerKeptTappingOnceItHasBeenSeen) {
    constexpr auto comes = [](Screen& s) { s.b.x(-200); };
    constexpr auto asksAnew = [](Screen& s) { s.a.visible(true), s.stage.treatAsNew(s.a); };
    constexpr auto isHarmless = [](Screen& s) { s.b.x(-200), s.b.harmless(true); };
    const struct {
        const char* name;
        void (*come)(Screen&);
        double apart;  // the seconds from tap to tap
        int ignored;
    } cases[] = {
        {"in haste", comes, 0.3, 3},
        {"without haste", comes, 0.5, 2},
        {"with a look before each tap", comes, 0.9, 1},
        {"the same control asks something else", asksAnew, 0.3, 3},
        {"what costs nothing, in haste", isHarmless, 0.2, 2},
        {"what costs nothing, without haste", isHarmless, 0.5, 1},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Screen s;
        const auto tap = [&] {
            s.press(50), s.release();
            // With the two ticks of the tap itself, this makes `apart` the time from press to
            // press.
            s.stage.runFor(c.apart - 2. / ticksPerSecond);
        };
        for (int taps = 0; taps < 4; ++taps) tap();
        s.a.visible(false);
        c.come(s);
        s.screen.heard.clear();
        // The first tap comes right after the change. At 0.3 s apart, others follow after 0.3, 0.6
        // and 0.9 s. Only the last lies beyond 0.75 s, so three are ignored. For what costs
        // nothing, 0.2 s is too soon and 0.4 s is enough. The limit of 20 ends the loop if nothing
        // is ever heard.
        int taps = 0;
        while (s.screen.heard.empty() && taps < 20) tap(), ++taps;
        EXPECT_EQ(taps - 1, c.ignored);
    }
}

// For example, SPIN is switched off during a round, and HIT until the next card lies open. A player may tap at BACK for
// the first time while it is off.
TEST(LaterTap, ReachesAControlThatWasSwitchedOffMeanwhileIfItAsksTheSame) {
    struct {
        const char* name;
        void (*set)(Screen&);
        bool reached;
    } const cases[] = {
        {"it asks something new", [](Screen&) {}, false},
        {"whoever taps on wants the same again", [](Screen& s) { s.a.goesOn(true); }, true},
        {"it costs nothing", [](Screen& s) { s.a.harmless(true); }, true},
    };
    for (const auto& c : cases)
        for (const bool offAtFirst : {false, true}) {
            SCOPED_TRACE(std::string(c.name) + (offAtFirst ? ", off at the first tap" : ""));
            Screen s;
            c.set(s);
            s.a.touchable(!offAtFirst);
            s.press(50), s.release();
            s.a.touchable(false);
            s.stage.runFor(0.5);
            s.press(50), s.release();
            // Taps at a control that is off are heard by what it stands in. Only what follows the
            // switching on counts here.
            s.screen.heard.clear();
            s.a.touchable(true);
            s.stage.runFor(0.1);
            s.press(50);
            EXPECT_EQ(s.screen.heard, c.reached ? "a+" : "");
        }
}

// For example, a player steps back to the lowest stake, then up, and down again.
TEST(LaterTap, ReachesAControlThatThePlayerHasSwitchedOnElsewhere) {
    Screen s;
    // `taps` lives in the handler and counts only ends. The second tap switches `a` off, and the
    // first touch of `b` switches it on again. As a tap elsewhere has done that, the fifth tap
    // counts at once, though it follows directly on the last release of `b`.
    s.a.then = [&, taps = 0](auto touches) mutable {
        if (touches[0].phase == Touch::ended && ++taps == 2) s.a.touchable(false);
    };
    s.b.then = [&](auto) { s.a.touchable(true); };
    for (const double x : {50, 50, 250, 250, 50}) s.press(x), s.release();
    EXPECT_EQ(s.screen.heard, "a+ a- a+ a- b+ b- b+ b- a+ a-");
}

TEST(LaterTap, ReachesNoControlThatAppearedUnderARestingFinger) {
    const struct {
        const char* name;
        void (*come)(Screen&);
        const char* heard;
    } cases[] = {
        {"another control comes", [](Screen& s) { s.b.x(-200); }, "a+ a-"},
        {"the same control asks something else", [](Screen& s) { s.stage.treatAsNew(s.a); }, "a+ ax"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        Screen s;
        s.press(50);
        // The finger is down when the change comes. Another control above it leaves the touch to
        // `a`, which hears its end, while a new meaning cancels it. The next press follows about
        // 0.6 s after the change, which is too soon, so nothing more is heard.
        c.come(s);
        s.stage.runFor(0.1);
        s.release();
        s.stage.runFor(0.5);
        s.press(50);
        EXPECT_EQ(s.screen.heard, c.heard);
    }
}

// For example, the player's turn begins while he chooses cards, which he lays only with another button.
TEST(LaterTap, ReachesAPartThatCostsNothingInWhatAsksAnew) {
    Screen s;
    s.a.harmless(true);
    s.press(50), s.release(), s.press(50);
    // The finger rests on `a` while its panel gets a new meaning. As `a` is harmless, the touch
    // isn't cancelled, and the next tap isn't ignored either.
    s.stage.treatAsNew(s.panel);
    s.release(), s.press(50);
    EXPECT_EQ(s.a.heard, "a+ a- a+ a- a+");
}

// For example, a message with an OK button covers a table, and the next round begins at the table.
TEST(LaterTap, ReachesAControlAboveOneThatGotAnotherMeaning) {
    Screen s;
    s.cover.area = {0, 0, 100, 100};
    s.press(50), s.release();
    s.stage.runFor(0.9);
    // Only the panel beneath is new. `cover` is its sibling and not a part of it, so a tap at the
    // same place still counts.
    s.stage.treatAsNew(s.panel);
    s.press(50);
    EXPECT_EQ(s.screen.heard, "cover+ cover- cover+");
}

TEST(LaterTap, CountsAfterATapElsewhere) {
    Screen s;
    s.press(50), s.release();
    s.a.visible(false), s.b.x(-200);
    // 400 lies on empty ground, so no node hears this tap. Yet it parts the two taps at 50: the
    // last one no longer passes for a repetition of the first, and reaches `b`.
    s.press(400), s.release(), s.press(50);
    EXPECT_EQ(s.screen.heard, "a+ a- b+");
}

// For example, the next hand begins while both thumbs lay chips on the areas of the last one.
TEST(LaterTap, ReachesNeitherOfTwoControlsThatAskAnewUntilThumbsThatTapByTurnsHaveSeenThem) {
    // At 0.2 s apart, the taps after 0, 0.2, 0.4 and 0.6 s are ignored, and the one after 0.8 s
    // counts. At 0.5 s apart, the one after 1 s is the first to count. Both numbers are even, so
    // that the tap after them is at `a` again.
    for (const auto& [apart, ignored] : {std::pair(0.2, 4), std::pair(0.5, 2)}) {
        SCOPED_TRACE(apart);
        Screen s;
        const auto tapByTurns = [&, apart = apart](int taps) {
            for (int tap = 0; tap < taps; ++tap) {
                s.press(tap % 2 == 0 ? 50 : 250), s.release();
                s.stage.runFor(apart - 2. / ticksPerSecond);
            }
        };
        tapByTurns(6);
        s.stage.treatAsNew(s.screen);
        s.screen.heard.clear();
        tapByTurns(ignored);
        EXPECT_EQ(s.screen.heard, "");
        tapByTurns(2);
        EXPECT_EQ(s.screen.heard, "a+ a- b+ b-");
    }
}

// For example, the player repeats his bets with one button, and so lights the next one, in each round.
TEST(LaterTap, ReachesAControlThatThePlayerHasLitElsewhereInEachRound) {
    Screen s;
    for (int round = 1; round <= 4; ++round) {
        SCOPED_TRACE(round);
        // Makes both controls new in each round. `b` is lit only after the tap at `a`, and the tap
        // at it 0.4 s later must count, even though the rounds before have left taps at the same
        // place.
        s.stage.treatAsNew(s.screen);
        s.b.touchable(false);
        s.stage.runFor(3);
        s.screen.heard.clear();
        s.press(50), s.release();
        s.b.touchable(true);
        s.stage.runFor(0.4);
        s.press(250), s.release();
        EXPECT_EQ(s.screen.heard, "a+ a- b+ b-");
    }
}

TEST(Shield, KeepsFirstTapsFromAControlThatAppearsByItself) {
    Screen s;
    s.stage.shield(s.a);
    // The shield stops `tap` and fingers alike: the press at 50 is lost, while `b` beside it hears
    // its own. 0.4 s later the shield has ended by itself.
    EXPECT_FALSE(s.stage.reachable(s.a));
    s.press(50), s.release(), s.press(250), s.release();
    s.stage.runFor(0.4);
    EXPECT_TRUE(s.stage.reachable(s.a));
    s.press(50);
    EXPECT_EQ(s.screen.heard, "b+ b- a+");
}

// A slow device shows only some of the ticks, and a very slow one also drops ticks. The player sees what has changed
// when the next picture is made, and a tap arrives with the one after it.
TEST(LaterTap, ReachesAControlOnlyOnceASlowDeviceHasShownItForLongEnough) {
    const struct {
        const char* name;
        void (*change)(Screen&);
    } cases[] = {
        {"another control comes", [](Screen& s) { s.a.visible(false), s.b.x(-200); }},
        {"the same control asks something else", [](Screen& s) { s.stage.treatAsNew(s.a); }},
        {"a control appears where the player hasn't tapped", [](Screen& s) { s.stage.shield(s.a); }},
    };
    // With a picture each 0.1 s, the change must have been seen for four pictures, and with one
    // each second for two. Both are played with one picture too few and with just enough.
    const struct {
        double seconds;    // from picture to picture
        int ticks, least;  // `least`: for how many pictures the player must have seen the change
    } devices[] = {{0.1, 6, 4}, {1, 15, 2}};
    for (const auto& c : cases)
        for (const auto& [seconds, ticks, least] : devices)
            for (const int seen : {least - 1, least}) {
                SCOPED_TRACE(std::string(c.name) + ", seen for " + std::to_string(seen) + " pictures");
                Screen s;
                const auto draw = [&, seconds = seconds, ticks = ticks](int pictures) {
                    while (pictures-- > 0) {
                        // Where the ticks don't fill the time of a picture, the rest is dropped
                        // here. Of the ticks that do run, only the last is drawn.
                        s.stage.ticker().drop(seconds - double(ticks) / ticksPerSecond);
                        for (int left = ticks; left > 0; --left) s.stage.tick(left == 1);
                    }
                };
                s.press(50), s.release();
                draw(10);
                // The change comes within a tick of the next picture, which is the first to show
                // it. Hence one picture more than `seen` is drawn before the tap.
                s.stage.ticker().queueArrival([&] { c.change(s); });
                draw(1 + seen);
                s.screen.heard.clear();
                s.press(50);
                EXPECT_EQ(!s.screen.heard.empty(), seen == least);
            }
}

// For example, a hand of cards is laid out anew with each tap.
TEST(SecondTap, ReachesAControlWhosePicturesHaveChanged) {
    Screen s;
    // Each tap replaces the picture that it hit. The second tap finds another node than the first
    // did, but the control that hears it is still `a`, so it isn't ignored.
    const auto draw = [&] { s.a.clear(), s.a.make<Quad>(100, 100); };
    draw();
    s.a.then = [&](auto touches) {
        if (touches[0].phase == Touch::ended) draw();
    };
    for (int tap = 0; tap < 2; ++tap) s.press(50), s.release();
    EXPECT_EQ(s.a.heard, "picture+ picture- picture+ picture-");
}

// For example, a tap anywhere closes a page. A second tap must not reach the controls beneath.
TEST(SecondTap, ReachesNoControlThatWasCovered) {
    for (const bool disposed : {false, true}) {
        SCOPED_TRACE(disposed);
        Screen s;
        s.cover.area = {0, 0, 960, 640};
        s.cover.then = [&](auto touches) {
            if (touches[0].phase == Touch::ended) disposed ? s.cover.dispose() : s.cover.visible(false);
        };
        // 170 lies between the controls, and 210 on `b`. The second tap is ignored although it
        // comes 40 units beside the first, since `cover`, which got the first, lay there too.
        s.press(170), s.release(), s.press(210);
        EXPECT_EQ(s.screen.heard, "cover+ cover-");
    }
}

// For example, one tap stops a list, and the next is meant for one of its rows.
TEST(SecondTap, ReachesAnythingAfterADrag) {
    Screen s;
    s.panel.then = [&](auto touches) {
        if (touches[0].phase == Touch::moved) s.stage.claim(touches[0], s.panel);
    };
    // The panel claims the touch at the move, so `a` is cancelled and hasn't been tapped. The next
    // press therefore needs no pause.
    s.drag(50, 60);
    s.a.heard.clear();
    s.press(50);
    EXPECT_EQ(s.a.heard, "a+");
}

TEST(Mouse, HoversOverWhatItWouldTouchUntilItIsPressed) {
    Screen s;
    const auto hover = [&](double x) { s.stage.hover({x, 50}), s.stage.tick(); };
    // Going from 50 to 60 stays on `a` and tells it nothing new. The screen hears a single "<", as
    // both controls stand in it.
    hover(50), hover(60), hover(250), hover(50);
    EXPECT_EQ(s.a.heard, "<><");
    EXPECT_EQ(s.screen.heard, "<");
    s.a.visible(false);
    EXPECT_EQ(s.a.heard, "<><>");
    // `b` has been entered and left once before. Now it is entered again, and the press ends the
    // hovering before the touch begins, which gives "<>" twice and then "b+".
    hover(250), s.press(250);
    EXPECT_EQ(s.b.heard, "<><> b+");
}
