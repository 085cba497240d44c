/*
 * Plays small scenes on nodes and compares the outcome with plain values, or with a string to
 * which the nodes append a mark for each call they get. There the order of the marks is what
 * counts, so a case fails when a call comes too early, twice or not at all. Each case of a table
 * gets a fresh stage. Some of the geometry and the order of children are tested on nodes that
 * never join a stage.
 */
#include "engine/display/Stage.h"
#include "engine/motion/Timer.h"

#include <gtest/gtest.h>

#include <cmath>

namespace {

struct Box : Node {
    Rect area;
    explicit Box(double width, double height) : area{0, 0, width, height} {}
    Rect contents() const override { return area; }
};

// A node that records when it is built, shown and hidden.
struct Recorder : Node {
    std::string& heard;
    std::string name;
    std::function<void(Recorder&)> whenBuilt, whenShown, whenHidden;

    Recorder(std::string& heard, std::string name) : heard(heard), name(std::move(name)) {}
    void record(const char* what, const std::function<void(Recorder&)>& then) {
        heard += name + what + ' ';
        if (then) then(*this);
    }
    void build() override { record("*", whenBuilt); }
    void shown() override { record("+", whenShown); }
    void hidden() override { record("-", whenHidden); }
};

void expectRect(const Rect& is, const Rect& should) {
    EXPECT_NEAR(is.x, should.x, 1e-3);
    EXPECT_NEAR(is.y, should.y, 1e-3);
    EXPECT_NEAR(is.width, should.width, 1e-3);
    EXPECT_NEAR(is.height, should.height, 1e-3);
}

}  // namespace

TEST(Node, IsBuiltInsideTheAddThatShowsItAndShownParentsFirst) {
    struct {
        const char* name;
        void (*play)(Stage&, std::string& heard);
        const char* heard;
    } const cases[] = {
        {"a tree made beforehand",
         [](Stage& stage, std::string& heard) {
             auto a = std::make_unique<Recorder>(heard, "a");
             a->make<Recorder>(heard, "b").make<Recorder>(heard, "c");
             a->make<Recorder>(heard, "d");
             stage.root().add(std::move(a));
         },
         "a* b* c* d* a+ b+ c+ d+ "},
        {"children made while building are there at once",
         [](Stage& stage, std::string& heard) {
             auto a = std::make_unique<Recorder>(heard, "a");
             a->whenBuilt = [](Recorder& built) {
                 // The parent is on the stage already, so this child is built before make()
                 // returns, and its mark precedes the bar. Its shown() still waits until the
                 // parent has been shown.
                 built.make<Recorder>(built.heard, "b");
                 built.heard += "| ";
             };
             stage.root().add(std::move(a));
         },
         "a* b* | a+ b+ "},
        {"children made when shown",
         [](Stage& stage, std::string& heard) {
             auto a = std::make_unique<Recorder>(heard, "a");
             a->whenShown = [](Recorder& shown) { shown.make<Recorder>(shown.heard, "b"); };
             stage.root().add(std::move(a));
         },
         "a* a+ b* b+ "},
        {"taken and added again: built once, shown every time",
         [](Stage& stage, std::string& heard) {
             auto& a = stage.root().make<Recorder>(heard, "a");
             a.make<Recorder>(heard, "b");
             stage.root().add(a.take());
         },
         "a* a+ b* b+ a- b- a+ b+ "},
        {"one that throws its brother out while shown",
         [](Stage& stage, std::string& heard) {
             auto a = std::make_unique<Recorder>(heard, "a");
             a->make<Recorder>(heard, "b");
             // By now b has been shown, so it gets its hidden() in the middle of the walk that
             // shows the tree. The walk must still reach d.
             a->make<Recorder>(heard, "c").whenShown = [](Recorder& c) { c.parent()->children()[0]->dispose(); };
             a->make<Recorder>(heard, "d");
             stage.root().add(std::move(a));
         },
         "a* b* c* d* a+ b+ c+ b- d+ "},
        {"one that goes while it is built",
         [](Stage& stage, std::string& heard) {
             auto a = std::make_unique<Recorder>(heard, "a");
             a->make<Recorder>(heard, "b");
             // The node is gone before its children's turn: b is never built, and as nothing was
             // shown, there is no hidden() either.
             a->whenBuilt = [](Recorder& built) { built.dispose(); };
             stage.root().add(std::move(a));
         },
         "a* "},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        // Declared before the stage and so destroyed after it, since the nodes on the stage refer
        // to this string.
        std::string heard;
        Stage stage;
        c.play(stage, heard);
        EXPECT_EQ(heard, c.heard);
        heard.clear();
    }
}

TEST(Node, KeepsItsChildrenInOrder) {
    Node parent;
    Node &a = parent.make<Node>(), &b = parent.make<Node>(), &c = parent.make<Node>();
    Node& d = parent.add(std::make_unique<Node>(), &b);
    const auto order = [&] {
        std::string names;
        for (const auto& child : parent.children())
            names += child.get() == &a ? 'a' : child.get() == &b ? 'b' : child.get() == &c ? 'c' : 'd';
        return names;
    };
    EXPECT_EQ(order(), "adbc");
    a.raise();
    EXPECT_EQ(order(), "dbca");
    d.swapWith(a);
    EXPECT_EQ(order(), "abcd");
}

TEST(Node, MeasuresItsContentsAsTheyAreNow) {
    Stage stage;
    Node& group = stage.root().make<Node>();
    EXPECT_EQ(group.width(), 0);
    group.centrePivot();
    EXPECT_EQ(group.pivot(), Point{});

    Box &left = group.make<Box>(10, 20), &right = group.make<Box>(10, 20);
    // Mirrored at x = 30, the right box covers 20 to 30 across and 5 to 25 down. The left one
    // covers 0 to 10 and 0 to 20, and counts though it is invisible.
    right.at(30, 5), right.scaleX(-1), left.visible(false);
    expectRect(group.bounds(), {0, 0, 30, 25});
    group.scale(2), group.at(100, 0);
    EXPECT_EQ(group.width(), 60);
    // The contents are 30 wide, so the scale becomes 90 / 30 = 3. The vertical scale stays 2,
    // which the bounds in stage units below rely on.
    group.width(90);
    EXPECT_EQ(group.scaleX(), 3);

    // A quarter turn points the x axis down and the y axis left, so the box reaches from x = 30
    // back to 10, and from y = 5 to 15.
    right.scaleX(1), right.rotation(Angle::degrees(90));
    expectRect(right.bounds(), {10, 5, 20, 10});
    expectRect(right.bounds(left), {10, 5, 20, 10});
    expectRect(right.bounds(stage.root()), {130, 10, 60, 20});
    group.clipRect(Rect{0, 0, 15, 10});
    expectRect(group.bounds(group), {0, 0, 15, 10});
}

TEST(Node, TiltsAndTurnsAroundItsPivot) {
    Node node;
    node.at(100, 100), node.pivot(10, 0), node.rotation(Angle::degrees(90));
    // This point lies 10 to the right of the pivot, which sits at 100, 100. The quarter turn puts
    // it 10 below.
    const Point end = node.toStage({20, 0});
    EXPECT_NEAR(end.x, 100, 1e-3);
    EXPECT_NEAR(end.y, 110, 1e-3);
    EXPECT_NEAR(node.toOwn(end).x, 20, 1e-3);

    Node card;
    card.skewY(Angle::radians(1));  // tilts the x axis, and leaves the y axis upright
    EXPECT_NEAR(card.toStage({1, 0}).y, std::sin(1), 1e-6);
    EXPECT_NEAR(card.toStage({0, 1}).x, 0, 1e-6);

    node.rotation(Angle::degrees(270));
    EXPECT_NEAR(node.rotation().degrees(), -90, 1e-4);
}

TEST(Node, IsLaidOutOnceInTheTickThatAskedForIt) {
    struct Row : Node {
        int times = 0;
        void layOut() override { ++times; }
        using Node::askLayOut;
    };
    Stage stage;
    auto row = std::make_unique<Row>();
    // Off the stage the requests only wait: the tick below leaves the count at 0. Together they
    // bring one layout after the row is added.
    row->askLayOut(), row->askLayOut();
    stage.tick();
    EXPECT_EQ(row->times, 0);
    Row& shown = stage.root().add(std::move(row));
    stage.tick();
    EXPECT_EQ(shown.times, 1);
    shown.askLayOut();
    // The request is still open here. The ticks below must get past it, and `shown` must not be
    // used after them, as the row is deleted.
    shown.dispose();
    stage.runTicks(2);
}

// A screen is disposed by its own handler. Its memory stays until all handlers have returned, and nothing of the screen
// is called afterwards.
TEST(Disposal, IsSafeInsideEveryHandler) {
    struct Screen : Box {
        std::string& heard;
        Signal<> left;
        Fn began, ended;
        Scope panel{scope()};
        Timer timer{scope(), everyTick, 0, [this] { heard += "timer "; }};

        explicit Screen(std::string& heard) : Box(100, 100), heard(heard) { timer.start(); }
        ~Screen() override { heard += "gone"; }
        // May run twice, as one case does: the second dispose() changes nothing, and the screen is
        // still deleted once.
        void leave() {
            dispose();
            heard += "left ";  // the screen's memory is still there
        }
        void touched(std::span<const Touch> touches) override {
            // The probing call before build() brings no touches, so touches[0] wouldn't exist.
            if (touches.empty()) return;
            // A + is a touch that begins, a - one that ends. If the screen is disposed during the
            // touch, an x is heard before dispose() returns, hence "+xleft".
            heard += "+~-x"[touches[0].phase];
            if (touches[0].phase == Touch::began && began) began();
            if (touches[0].phase == Touch::ended && ended) ended();
        }
    };
    struct {
        const char* name;
        void (*set)(Screen&);
        const char* heard;
    } const cases[] = {
        {"as a touch ends", [](Screen& s) { s.ended = [&s] { s.leave(); }; }, "+-left gone"},
        {"as it begins", [](Screen& s) { s.began = [&s] { s.leave(); }; }, "+xleft gone"},
        {"in its own delayed call", [](Screen& s) { s.scope().clock().after(0, [&s] { s.leave(); }); }, "+-left gone"},
        {"in another's, twice", [](Screen& s) { s.stage()->scope().clock().after(0, [&s] { s.leave(), s.leave(); }); },
         "+-left left gone"},
        {"in a layout", [](Screen& s) { s.stage()->ticker().queueLayOut([&s] { s.leave(); }); }, "+-timer left gone"},
        {"while it notifies others; those that belong to it get no notice any more",
         [](Screen& s) {
             // The first slot closes the screen's scope and with it the panel's inside, so the
             // second stays silent. The third belongs to the stage and is still called, though the
             // signal is a member of the disposed screen.
             s.left.connect(s.scope(), [&s] { s.leave(); });
             s.left.connect(s.panel, [&s] { s.heard += "panel "; });
             s.left.connect(s.stage()->scope(), [&s] { s.heard += "stage "; });
             s.ended = [&s] { s.left(); };
         },
         "+-left stage gone"},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.name);
        std::string heard;
        Stage stage;
        Screen& screen = stage.root().make<Screen>(heard);
        c.set(screen);
        stage.tap(screen);
        // Delayed calls and layouts run in these ticks. A layout comes at the end of its tick,
        // after the timer's call, so only that case hears the timer before the screen leaves.
        stage.runTicks(3);
        EXPECT_EQ(heard, c.heard);
    }
}
