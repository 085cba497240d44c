/*
 * Checks the ticker through a Stage: the order of phases within a tick, the wait for other
 * threads, the order of arrivals and the fate of late ones. The queued calls leave a trace in a
 * local string, number or flag, which is compared after the ticks. The last test runs a busy scene
 * instead and counts allocations, after a warm-up in which lists can grow to their lasting size.
 */
#include "engine/display/Clip.h"
#include "engine/display/Renderer.h"
#include "engine/display/Stage.h"
#include "engine/motion/Timer.h"
#include "engine/testing/AllocationsForTest.h"
#include "engine/ui/Scroller.h"
#include "engine/ui/Slider.h"
#include "engine/ui/TextInput.h"

#include <gtest/gtest.h>

#include <latch>
#include <thread>

// The calls are queued in exactly the reverse of the expected order, so the order of queueing
// can't produce the result. A layout queued by a layout still runs in the same tick, while an
// arrival queued by an arrival waits for the next, since the tick has already taken its list.
TEST(Ticker, HasOneOrderForEverythingInATick) {
    std::string heard;
    const auto say = [&](const char* what) { return [&heard, what] { heard += what; }; };
    Stage stage;
    Ticker& ticker = stage.ticker();
    struct DisposalNotice {
        Fn last;
        ~DisposalNotice() { last(); }
    };
    ticker.deleteAfterTick(std::make_shared<DisposalNotice>(say("disposal ")));
    ticker.queueLayOut([&] {
        heard += "layout ";
        ticker.queueLayOut(say("layout of what it moved "));
    });
    Timer timer(stage.scope(), everyTick, 1, say("timer "));
    timer.start();
    stage.scope().clock().after(0, say("clock "));
    ticker.queueArrival([&] {
        heard += "arrival ";
        ticker.queueArrival(say("next arrival "));
    });
    ticker.queueInput(say("touch "));
    stage.tick();
    EXPECT_EQ(heard, "touch arrival clock timer layout layout of what it moved disposal ");
    heard.clear();
    stage.tick();
    EXPECT_EQ(heard, "next arrival ");
}

TEST(Ticker, WaitsForOtherThreadsBeforeATick) {
    Stage stage;
    std::int64_t came = 0;
    std::latch seenOut(1);
    // The closure owns the pending work, so it counts as pending until the thread is through. The
    // latch holds the worker back until both checks below have seen that state.
    std::thread worker([&, pendingWork = stage.ticker().beginWork()] {
        seenOut.wait();
        std::this_thread::sleep_for(std::chrono::milliseconds(20));
        pendingWork.queueArrival([&] { came = stage.ticker().now(); });
    });
    EXPECT_TRUE(stage.ticker().hasPendingWork());
    EXPECT_FALSE(stage.ticker().awaitPendingWork(0));
    seenOut.count_down();
    stage.runTicks(5);
    worker.join();
    // The arrival ran in the first of the five ticks, so that tick waited for the worker.
    EXPECT_EQ(came, 1);
    EXPECT_FALSE(stage.ticker().hasPendingWork());
}

TEST(Ticker, RunsArrivalsInTheOrderInWhichTheirWorkBegan) {
    Stage stage;
    std::string heard;
    auto first = std::optional(stage.ticker().beginWork()), second = std::optional(stage.ticker().beginWork());
    // Queued in the wrong order on purpose: the tick sorts by the numbers that `beginWork` gave
    // out.
    second->queueArrival([&] { heard += "second "; }), first->queueArrival([&] { heard += "first "; });
    first.reset(), second.reset();
    stage.tick();
    EXPECT_EQ(heard, "first second ");
}

TEST(Ticker, IgnoresArrivalsAfterItsEnd) {
    bool came = false;
    auto stage = std::make_unique<Stage>();
    const auto pendingWork = stage->ticker().beginWork();
    pendingWork.queueArrival([&] { came = true; });
    // The first arrival is still in the mailbox here and is discarded uncalled. The pending work
    // keeps the mailbox alive, so the second call finds it closed and adds nothing.
    stage.reset();
    pendingWork.queueArrival([&] { came = true; });
    EXPECT_FALSE(came);
}

TEST(Ticker, AllocatesNothingWhileNothingIsCreated) {
    struct Row : Node {
        void layOut() override {}
        using Node::askLayOut;
    };
    Stage stage;
    Scope& scope = stage.scope();
    Clock& clock = scope.clock();
    Row& row = stage.root().make<Row>();
    Clip& clip = row.make<Clip>(std::vector<Texture>(3), 30);
    Signal<int> signal;
    int sum = 0;
    signal.connect(scope, [&](int n) { sum += n; });
    clock.add(clip);
    clock.tween(row, 0.1, {{Property::x, 60}, {Property::alpha, 0.5}}, {.repeat = -1, .back = true});
    clock.after(
        0.05, [&] { signal(1); }, 0);
    // Asks for a layout in every tick, so that the layout lists are in use while allocations are
    // counted.
    Timer timer(scope, everyTick, 0, [&] { row.askLayOut(); });
    timer.start();
    auto& group = stage.root().make<Group>(Column{.gap = 4});
    group.make<Button>("Play");
    group.make<Slider>();
    auto& input = group.make<TextInput>("Name");
    input.focus();
    auto& scroller = stage.root().make<Scroller>();
    scroller.size(100, 100);
    scroller.content().make<Text>("a long text");
    Text& credit = stage.root().make<Text>();
    int shown = 10000000;
    Canvas canvas;
    const auto show = [&](int frames) {
        while (frames-- > 0) {
            credit.text(std::to_string(shown += 1234567));
            stage.tick();
            Renderer(canvas).draw(stage.root(), Stage::size, 1);
        }
    };
    // The number gets its ninth digit in frame 73 and keeps that length through the counted
    // frames.
    show(300);  // long enough to paint every digit
    const long before = allocations();
    show(60);
    EXPECT_EQ(allocations(), before);
    // 0.05 s is 3 ticks, so the 360 ticks raise the signal 120 times, adding 1 each time.
    EXPECT_EQ(sum, 120);
}
