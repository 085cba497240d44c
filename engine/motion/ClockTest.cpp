/*
 * Plays short scenes on a stage and compares what was heard in which tick with an expected text. A
 * case sets up its work on a fresh `TickLog`, `play` ticks the stage and runs the script, and the
 * functions made by `say` append to `heard`. The expected numbers follow from 60 ticks a second:
 * 0.1 s is 6 ticks, 0.2 s is 12. Clocks, timers, clips and step queues are tested this way, while
 * eases are checked by their values.
 */
#include "engine/display/Clip.h"
#include "engine/display/Stage.h"
#include "engine/motion/Steps.h"
#include "engine/motion/Timer.h"

#include <gtest/gtest.h>

#include <cmath>
#include <map>

namespace {

// A stage that writes down what happened in which tick: "12a" for `a` in the twelfth.
struct TickLog {
    // Members are destroyed from the last to the first, so the script, with the timers and queues
    // that its handlers own, goes before the scope and the stage.
    Stage stage;
    Scope scope{stage.scope()};
    Clock& clock = scope.clock();
    Clock other{scope};
    Node& node = stage.root().make<Node>();
    double number = 0;
    std::multimap<int, Fn> script;
    std::string heard;

    Fn say(std::string what) {
        return [this, what] {
            if (!heard.empty()) heard += ' ';
            heard += std::to_string(stage.ticker().now()) += what;
        };
    }
    void after(int tick, Fn what) { script.emplace(tick, std::move(what)); }
    void sayX(int tick) {
        after(tick, [this] { say(std::string(":").append(std::to_string(std::lround(node.x()))))(); });
    }
    // At tick 0 the script runs before the stage has ticked at all. Later handlers run after the
    // stage's tick, so a call of 0.1 s that is added at tick 6 is due at 12.
    std::string play(int ticks) {
        for (int tick = 0; tick <= ticks; ++tick) {
            if (tick) stage.tick();
            for (auto [now, end] = script.equal_range(tick); now != end; ++now) now->second();
        }
        return heard;
    }
};

struct Case {
    const char* name;
    void (*set)(TickLog&);
    const char* heard;
};

void check(std::span<const Case> cases) {
    for (const Case& c : cases) {
        SCOPED_TRACE(c.name);
        TickLog log;
        c.set(log);
        EXPECT_EQ(log.play(40), c.heard);
    }
}

const TweenOptions straight{.ease = linear};

TEST(Clock, MovesThroughPlacesOnASmoothCurve) {
    TickLog w;
    w.node.at(10, 0);
    // The 180 ticks fall into three parts of 60, so the places are reached at 60, 120 and 180. On
    // this curve the speed of y changes by at most 600 / 60² a tick, about 0.17, which is well
    // below the limit of 0.3.
    w.clock.tweenThrough(w.node, 3, {{100, -200}, {300, -200}, {400, 0}}, {.ease = linear});
    std::vector<Point> path{{10, 0}};
    for (int tick = 1; tick <= 180; ++tick) {
        w.stage.tick();
        path.push_back({w.node.x(), w.node.y()});
    }
    EXPECT_EQ(path[60], (Point{100, -200}));
    EXPECT_EQ(path[120], (Point{300, -200}));
    EXPECT_EQ(path[180], (Point{400, 0}));
    // Straight lines would change their speed by 3.3 a tick at the corners.
    for (std::size_t i = 1; i < 180; ++i) EXPECT_LT(std::abs(path[i + 1].y - 2 * path[i].y + path[i - 1].y), 0.3) << i;
}

}  // namespace

TEST(Clock, RunsDelayedCalls) {
    const Case cases[] = {
        {"0.2 s is always 12 ticks", [](TickLog& w) { w.clock.after(0.2, w.say("a")); }, "12a"},
        {"no delay means the next tick, also from within one",
         [](TickLog& w) { w.clock.after(0, [&w] { w.say("a")(), w.clock.after(0, w.say("b")); }); }, "1a 2b"},
        {"repetitions are counted from the start and don't drift",
         [](TickLog& w) { w.clock.after(0.041, w.say("a"), 4); }, "2a 4a 6a 8a"},
        {"without end until it is cancelled",
         [](TickLog& w) {
             auto call = w.clock.after(0.1, w.say("a"), 0);
             w.after(20, [call]() mutable { call.cancel(); });
         },
         "6a 12a 18a"},
        {"due in the same tick: in the order in which they were made",
         [](TickLog& w) {
             w.clock.after(0.2, w.say("a"));
             w.after(6, [&w] { w.clock.after(0.1, w.say("b")), w.clock.after(0.1, w.say("c")); });
         },
         "12a 12b 12c"},
        {"what a touch or a reply starts waits as long as all else",
         [](TickLog& w) { w.stage.ticker().queueArrival([&w] { w.clock.after(0.1, w.say("a")); }); }, "7a"},
        {"run early, it doesn't run again; run late, it does nothing",
         [](TickLog& w) {
             auto call = w.clock.after(0.2, w.say("a"));
             // The first `runNow` uses up the only call, so the second one, and tick 12, find it
             // ended.
             for (int tick : {3, 5}) w.after(tick, [call]() mutable { call.runNow(); });
         },
         "3a"},
        {"clocks run in the order of their creation, before timers",
         [](TickLog& w) {
             w.other.after(0.1, w.say("other"));
             w.clock.after(0.1, w.say("first"));
             auto timer = std::make_shared<Timer>(w.scope, Period{100}, 1, w.say("timer"));
             timer->start();
             // The handler does nothing but own the timer after this setup function has returned.
             w.after(40, [timer] {});
         },
         "6first 6other 6timer"},
    };
    check(cases);
}

TEST(Clock, MovesWhatItTweens) {
    const Case cases[] = {
        {"out and back, made together",
         [](TickLog& w) {
             // x grows by 10 a tick: 30 at tick 3, 60 at 6. The second tween waits until then,
             // starts from the 60 it finds, and is at 30 again at tick 9.
             w.clock.tween(w.node, 0.1, {{Property::x, 60}}, {.ease = linear, .done = w.say("out")});
             w.clock.tween(w.node, 0.1, {{Property::x, 0}}, {.delay = 0.1, .ease = linear, .done = w.say("back")});
             for (int tick : {3, 9}) w.sayX(tick);
         },
         "3:30 6out 9:30 12back"},
        {"the same, made in the other order",
         [](TickLog& w) {
             // The delayed tween now comes first in the list. At tick 6 no tick of its own has
             // passed yet, so it leaves x alone and `out` can finish.
             w.clock.tween(w.node, 0.1, {{Property::x, 0}}, {.delay = 0.1, .ease = linear, .done = w.say("back")});
             w.clock.tween(w.node, 0.1, {{Property::x, 60}}, {.ease = linear, .done = w.say("out")});
             w.sayX(9);
         },
         "6out 9:30 12back"},
        {"reopened while closing, it turns round where it is, and never counts as closed",
         [](TickLog& w) {
             w.clock.tween(w.node, 0.1, {{Property::x, 60}}, {.ease = linear, .done = w.say("closed")});
             w.after(5, [&w] {
                 // Takes x over at 50, from a tween of another clock. Over 6 ticks it passes 25 at
                 // tick 8 and ends at 11; `closed` would have come at 6.
                 w.other.tween(w.node, 0.1, {{Property::x, 0}}, {.ease = linear, .done = w.say("open")});
             });
             for (int tick : {5, 8}) w.sayX(tick);
         },
         "5:50 8:25 11open"},
        {"another property goes on",
         [](TickLog& w) {
             w.clock.tween(w.node, 0.1, {{Property::x, 60}, {Property::y, 60}},
                           {.ease = linear, .done = w.say("both")});
             // Takes only y away; the first tween keeps x, brings it to 60 and still calls its
             // `done`.
             w.after(3, [&w] { w.clock.tween(w.node, 0.1, {{Property::y, 0}}); });
             w.sayX(6);
         },
         "6both 6:60"},
        {"no time at all ends on the next tick",
         [](TickLog& w) {
             w.clock.tween(w.node, 0, {{Property::x, 60}}, {.done = w.say("done")});
             w.sayX(0), w.sayX(1);
         },
         "0:0 1done 1:60"},
        {"cancelled, it leaves the value where it is",
         [](TickLog& w) {
             auto tween = w.clock.tween(w.node, 0.1, {{Property::x, 60}}, straight);
             w.after(2, [tween]() mutable { tween.cancel(); });
             w.sayX(9);
         },
         "9:20"},
        {"there and back again, twice",
         [](TickLog& w) {
             // `repeat` 3 makes four passes of 3 ticks, 12 in all. Tick 4 begins a backward pass
             // and is a third of the way down from 60, at 40; tick 6 is back at 0.
             w.clock.tween(w.node, 0.05, {{Property::x, 60}},
                           {.ease = linear, .repeat = 3, .back = true, .done = w.say("done")});
             for (int tick : {3, 4, 6, 9}) w.sayX(tick);
         },
         "3:60 4:40 6:0 9:60 12done"},
        {"it ends with its node",
         [](TickLog& w) {
             w.clock.tween(w.node, 0.1, {{Property::x, 60}}, {.done = w.say("done")});
             w.after(3, [&w] { w.node.dispose(); });
         },
         ""},
        {"a number is moved like a property",
         [](TickLog& w) {
             w.clock.tween(w.number, 0.1, 60, {.ease = linear, .update = [&w] { w.node.x(w.number); }});
             w.after(3, [&w] {
                 // The number stands at 30 and falls by 10 a tick, hence 20 at tick 4. The first
                 // tween has lost its only target, so its `update` stops too.
                 w.clock.tween(w.number, 0.05, 0, {.ease = linear, .update = [&w] { w.node.x(w.number); }});
             });
             for (int tick : {3, 4, 9}) w.sayX(tick);
         },
         "3:30 4:20 9:0"},
    };
    check(cases);
}

TEST(Clock, EndsOnlyWhatIsPurged) {
    // A call, a tween and a clip run on the clock; another clock and a timer run beside it.
    const auto busy = [](TickLog& w) {
        // Six frames at 60 a second make a pass of 6 ticks, so the clip completes at 6, 12 and 18.
        auto clip = std::make_shared<Clip*>(&w.stage.root().make<Clip>(std::vector<Texture>(6), 60));
        (*clip)->complete.connect(w.scope, w.say("clip"));
        w.clock.add(**clip);
        w.clock.after(0.2, w.say("call"));
        w.clock.tween(w.node, 0.2, {{Property::x, 60}}, {.done = w.say("tween")});
        w.other.after(0.2, w.say("other"));
        auto timer = std::make_shared<Timer>(w.scope, Period{200}, 1, w.say("timer"));
        timer->start();
        w.after(40, [timer] {});
    };
    struct {
        const char* name;
        void (*end)(TickLog&);
        const char* heard;
    } const cases[] = {
        {"nothing ends", [](TickLog&) {}, "6clip 12clip 12call 12tween 12other 12timer 18clip"},
        {"a purge ends what is on the clock", [](TickLog& w) { w.clock.purge(); }, "6clip 12other 12timer"},
        {"calls alone", [](TickLog& w) { w.clock.purgeCalls(); }, "6clip 12clip 12tween 12other 12timer 18clip"},
        {"tweens of a node", [](TickLog& w) { w.clock.purgeTweens(w.node); },
         "6clip 12clip 12call 12other 12timer 18clip"},
        {"tweens of another node", [](TickLog& w) { w.clock.purgeTweens(w.stage.root()); },
         "6clip 12clip 12call 12tween 12other 12timer 18clip"},
        {"closing the scope ends all", [](TickLog& w) { w.scope.close(); }, "6clip"},
        {"closing the scope above ends all", [](TickLog& w) { w.stage.scope().close(); }, "6clip"},
        {"what comes after a purge in the same handler is spared",
         [](TickLog& w) {
             // This call is due at tick 8 and purges the clock it runs on. The purge marks the
             // items in the list at that moment; the call added after it is due at 14 and stays.
             w.clock.after(0, [&w] {
                 w.clock.purge();
                 w.clock.after(0.1, w.say("spared"));
             });
         },
         "6clip 12other 12timer 14spared"},
        {"a closed scope takes no new work",
         [](TickLog& w) {
             w.scope.close();
             w.clock.after(0.1, w.say("late"));
             w.clock.tween(w.node, 0.1, {{Property::x, 60}}, {.done = w.say("late")});
         },
         "6clip"},
        {"a renewed one takes it, and what ended stays ended",
         [](TickLog& w) {
             // Renewing alone ends the old items, as they hold the former lifeline. The new calls
             // count from tick 7 and are due at 13 on both clocks.
             w.scope.renew();
             w.clock.after(0.1, w.say("new"));
             w.other.after(0.1, w.say("new"));
         },
         "6clip 13new 13new"},
        {"renewed beneath a closed one, it takes none",
         [](TickLog& w) {
             w.stage.scope().close();
             w.scope.renew();
             w.clock.after(0.1, w.say("late"));
         },
         "6clip"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        TickLog log;
        busy(log);
        log.after(7, [&] { c.end(log); });
        EXPECT_EQ(log.play(20), c.heard);
    }
}

TEST(Clock, StandsStillAndKeepsTheRemainingTimes) {
    TickLog w;
    Clock follows(w.scope, [&w] { return !w.node.stage(); });
    Timer timer(w.scope, Period{100}, 1, w.say("timer"), {}, &w.node);
    follows.after(0.1, w.say("call"));
    timer.start();
    std::unique_ptr<Node> covered;
    w.after(4, [&] { covered = w.node.take(); });
    // The script runs after the stage's tick, so the node was missing in ticks 5 to 20. These 16
    // ticks add to the 6 that call and timer wait for: 22.
    w.after(20, [&] { w.stage.root().add(std::move(covered)); });
    EXPECT_EQ(w.play(30), "22call 22timer");
}

TEST(Timer, TicksAfterFullPeriods) {
    struct {
        const char* name;
        int milliseconds, times;
        // Called when the timer has already been started at tick 0. Stopped and started at 4, it
        // is due at 4 + 6 = 10. A period of 200 ms set at 4 lets the present one end at 6; the
        // next ends at 18.
        void (*meddle)(TickLog&, Timer&);
        const char* heard;
    } const cases[] = {
        {"a counted one says when it is done", 100, 3, [](TickLog&, Timer&) {}, "6tick 12tick 18tick 18done"},
        {"every tick", 0, 2, [](TickLog&, Timer&) {}, "1tick 2tick 2done"},
        {"starting it again while it runs changes nothing", 100, 2,
         [](TickLog& w, Timer& t) { w.after(4, [&] { t.start(); }); }, "6tick 12tick 12done"},
        {"stopped and started, it waits for a full period", 100, 1,
         [](TickLog& w, Timer& t) { w.after(4, [&] { t.stop(), t.start(); }); }, "10tick 10done"},
        {"stopped, it is never done", 100, 2, [](TickLog& w, Timer& t) { w.after(8, [&] { t.stop(); }); }, "6tick"},
        {"done, it can start again", 100, 1, [](TickLog& w, Timer& t) { w.after(10, [&] { t.start(); }); },
         "6tick 6done 16tick 16done"},
        {"a new period holds from the next tick on", 100, 2,
         [](TickLog& w, Timer& t) { w.after(4, [&] { t.period({200}); }); }, "6tick 18tick 18done"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        TickLog w;
        Timer timer(w.scope, {c.milliseconds}, c.times, w.say("tick"), w.say("done"));
        timer.start();
        c.meddle(w, timer);
        EXPECT_EQ(w.play(40), c.heard);
    }
}

TEST(Clip, PlaysItsFrames) {
    struct {
        const char* name;
        int frames;
        // Frames a second: at 6, a frame lasts 10 ticks and a pass of two frames completes at tick
        // 20; the next would at 40, after the end of the play.
        double rate;
        // A first frame of 0.4 s lasts 24 ticks, so frame 1 shows at tick 30. With the rate raised
        // from 6 to 12 at tick 10, one frame has taken 10 ticks and four more take 5 each: frame
        // 5.
        void (*set)(TickLog&, Clip&);
        const char* heard;
        int frame;  // the frame that the clip shows after 30 ticks
    } const cases[] = {
        {"a looping clip completes every pass", 2, 6, [](TickLog& w, Clip& c) { w.clock.add(c); }, "20complete", 1},
        {"added twice, it isn't faster", 2, 6, [](TickLog& w, Clip& c) { w.clock.add(c), w.clock.add(c); },
         "20complete", 1},
        {"a one-shot clip rests on its last frame", 2, 6, [](TickLog& w, Clip& c) { c.loops(false), w.clock.add(c); },
         "20complete", 1},
        {"and plays again from the start", 2, 12,
         [](TickLog& w, Clip& c) {
             c.loops(false), w.clock.add(c);
             w.after(12, [&] { c.play(); });
         },
         "10complete 22complete", 1},
        {"without frames it completes once, on the next tick", 0, 6, [](TickLog& w, Clip& c) { w.clock.add(c); },
         "1complete", 0},
        {"off a clock it stands where it is set", 9, 60, [](TickLog&, Clip& c) { c.frame(3); }, "", 3},
        {"paused, it stays", 9, 6, [](TickLog& w, Clip& c) { w.clock.add(c), w.after(12, [&] { c.pause(); }); }, "", 1},
        {"stopped, it goes back", 9, 6, [](TickLog& w, Clip& c) { w.clock.add(c), w.after(12, [&] { c.stop(); }); }, "",
         0},
        {"a frame may have its own length", 3, 6, [](TickLog& w, Clip& c) { c.frameSeconds(0, 0.4), w.clock.add(c); },
         "", 1},
        {"the rate may change on the way", 9, 6,
         [](TickLog& w, Clip& c) { w.clock.add(c), w.after(10, [&] { c.rate(12); }); }, "", 5},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        TickLog w;
        Clip& clip = w.stage.root().make<Clip>(std::vector<Texture>(c.frames), c.rate);
        clip.complete.connect(w.scope, w.say("complete"));
        c.set(w, clip);
        EXPECT_EQ(w.play(30), c.heard);
        EXPECT_EQ(clip.frame(), c.frame);
    }
}

TEST(Steps, FollowEachOther) {
    const Case cases[] = {
        {"each begins when the one before is done",
         [](TickLog& w) {
             auto steps = std::make_shared<Steps>(w.scope);
             steps->then([&w](Done done) { w.say("a")(), w.clock.after(0.1, done); });
             // The wait lasts from 6 to 12. `b` is done within its own function, so `c` follows in
             // the same tick.
             steps->wait(0.1).then([&w](Done done) { w.say("b")(), done(); }).then([&w](Done) { w.say("c")(); });
             w.after(40, [steps] {});
         },
         "0a 12b 12c"},
        {"being done twice counts once",
         [](TickLog& w) {
             auto steps = std::make_shared<Steps>(w.scope);
             // `done` is called at 6 and again at 12. If the second call counted, it would cut
             // short the wait, which lasts from 6 to 18.
             steps->then([&w](Done done) { w.clock.after(0.1, done, 2); }).wait(0.2).then([&w](Done) { w.say("a")(); });
             w.after(40, [steps] {});
         },
         "18a"},
        {"a purge of the screen's clock strands no wait",
         [](TickLog& w) {
             auto steps = std::make_shared<Steps>(w.scope);
             steps->wait(0.2).then([&w](Done) { w.say("a")(); });
             // Comes when the wait is half over. A wait that was an item of this clock would end
             // here, and the queue would never go on.
             w.after(6, [&w] { w.clock.purge(); });
             w.after(40, [steps] {});
         },
         "12a"},
        {"what was cleared can't wake the new queue",
         [](TickLog& w) {
             auto steps = std::make_shared<Steps>(w.scope);
             steps->then([&w](Done done) { w.clock.after(0.1, done); }).then([&w](Done) { w.say("old")(); });
             // The old step's `done` still comes at 6, in the middle of the new wait from 3 to 15,
             // and must not end that one.
             w.after(3, [&w, steps] {
                 steps->clear();
                 steps->wait(0.2).then([&w](Done) { w.say("new")(); });
             });
         },
         "15new"},
        {"a closed scope ends the queue, a renewed one starts another",
         [](TickLog& w) {
             auto steps = std::make_shared<Steps>(w.scope);
             steps->wait(0.1).then([&w](Done) { w.say("old")(); });
             // Closes before the wait ends at 6. `old` stays unheard even after the renewal at 9,
             // while the same queue takes new work, due at 15.
             w.after(3, [&w] { w.scope.close(); });
             w.after(9, [&w, steps] {
                 w.scope.renew();
                 steps->wait(0.1).then([&w](Done) { w.say("new")(); });
             });
         },
         "15new"},
    };
    check(cases);
}

TEST(Ease, BeginsAndEndsWhereItShould) {
    for (const Ease ease : {linear, quadOut, sineIn, sineOut, sineInOut, cubicInOut, expoInOut, backIn, backOut}) {
        // Strict enough to demand a special case at the ends: the bare formula of `expoInOut`,
        // 2^(20t - 10) / 2, gives about 0.0005 at 0.
        EXPECT_NEAR(ease(0), 0, 1e-9);
        EXPECT_NEAR(ease(1), 1, 1e-9);
    }
    EXPECT_NEAR(backOut(0.5), 1.0877, 1e-4);
    // 2^(20 * 0.25 - 10) / 2 is 2^-5 / 2, or 1/64.
    EXPECT_NEAR(expoInOut(0.25), 1 / 64., 1e-9);
}

// For example, a request may be kept alive only by its own time-out on the clock.
TEST(Clock, CanBeDestroyedWithACallThatOwnsIt) {
    Stage stage;
    Scope owner{stage.scope()};
    auto own = std::make_shared<Scope>(owner);
    const std::weak_ptr<Scope> watched = own;
    own->clock().after(9, [] {});
    // The scope's clock holds this call and the call holds the scope, so `own.reset()` alone
    // destroys neither.
    own->clock().after(9, [own] {});
    own.reset();
    owner.close();
    // One tick is enough: closing the owner has ended both calls, so the turn skips them and its
    // sweep drops the last pointer to the scope. The clock is then destroyed from within its own
    // sweep.
    stage.tick();
    EXPECT_TRUE(watched.expired());
}
