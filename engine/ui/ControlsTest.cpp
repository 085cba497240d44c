/*
 * Checks the controls from outside, by the signals they send and by the places, sizes and numbers
 * of their rows and children. Each case in the table gets a fresh `Controls`, whose handlers
 * append words to one string while the case works the controls by finger, wheel or direct calls.
 * The string is compared as a whole, so a missing signal, an extra one or a wrong order fails the
 * case. The tests after the table build special situations, such as long lists, pickers near an
 * edge and sliders without a thumb.
 */
#include "engine/display/Stage.h"
#include "engine/ui/Alert.h"
#include "engine/ui/CheckBox.h"
#include "engine/ui/List.h"
#include "engine/ui/PageIndicator.h"
#include "engine/ui/Picker.h"
#include "engine/ui/PopUps.h"
#include "engine/ui/ProgressBar.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Theme.h"

#include <gtest/gtest.h>

namespace {

struct Game {
    std::string name;
};

struct GameRow : List<Game>::ItemRow {
    void show(const std::shared_ptr<Game>& game) override { label(game->name); }
};

// Controls of several kinds, and the signals that they send, in order.
struct Controls {
    Stage stage;
    Node& root = stage.root();
    std::string heard;
    Button& button = root.make<Button>("Play");
    ToggleButton& toggle = root.make<ToggleButton>("Auto");
    // The step doesn't divide the range, so the end 250 is no step. The cases expect 240 to become
    // 200 although 250 is nearer, 999 to stop at 250, and 150 to go up to 200.
    Slider& slider = root.make<Slider>(0, 250, 100);
    PageIndicator& dots = root.make<PageIndicator>(4);
    ProgressBar& bar = root.make<ProgressBar>();
    List<Game>& list = root.make<List<Game>>([] { return std::make_unique<GameRow>(); });
    Picker& picker = root.make<Picker>();
    std::vector<std::shared_ptr<Game>> games;

    Controls() {
        toggle.at(0, 100);
        slider.at(0, 200);
        dots.at(0, 300);
        bar.at(0, 400);
        list.at(500, 0);
        list.size(200, 240);  // four rows of 60
        for (const char* name : {"A", "B", "C", "D", "E", "F"}) games.push_back(std::make_shared<Game>(name));
        // Six rows of 60 in a window of 240 leave 360 - 240 = 120 to scroll, the furthest position
        // that the cases expect. While the list is at 0, y = 90 lies between 60 and 120, which is
        // row 1, "B".
        list.items(games);
        button.tapped.connect(stage.scope(), [this] { say("tapped"); });
        toggle.changed.connect(stage.scope(), [this](bool on) { say(on ? "on" : "off"); });
        slider.changed.connect(stage.scope(), [this] { say(std::to_string(int(slider.value()))); });
        dots.changed.connect(stage.scope(), [this] { say("page " + std::to_string(dots.page())); });
        bar.changed.connect(stage.scope(), [this] { say("bar"); });
        list.tapped.connect(stage.scope(), [this](const auto& game) { say("tapped " + game->name); });
        list.changed.connect(stage.scope(), [this](const auto& game) { say(game ? "chose " + game->name : "none"); });
        picker.at(300, 400);
        picker.items({{"English"}, {"Indonesia"}});
        // Selecting before the handler is connected keeps this choice out of `heard`, so each case
        // starts with an empty text and "Indonesia" chosen.
        picker.select(1);
        picker.changed.connect(stage.scope(), [this] { say("language " + std::to_string(picker.selected())); });
        list.scrollEnded.connect(stage.scope(), [this] { say("rests"); });
        stage.tick();
    }
    void say(const std::string& what) { heard += heard.empty() ? what : ", " + what; }
    void tap(Node& node) {
        stage.tap(node);
        stage.tick();
    }
    // Leaves the finger down, so that a case can act while something is held; `release` ends the
    // touch. If both points are the same, this is a press that is held still.
    void drag(Point from, Point to, int ticks = 4) {
        stage.press(from);
        for (int i = 1; i <= ticks; ++i) {
            stage.tick();
            // The finger moves in equal parts and the last move reaches `to`: from x = 20 to 400
            // in four ticks, it passes 115, 210 and 305.
            stage.move({from.x + (to.x - from.x) * i / ticks, from.y + (to.y - from.y) * i / ticks});
        }
        stage.tick();
    }
    void release() {
        stage.release();
        stage.tick();
    }
};

struct ControlsCase {
    const char* name;
    void (*act)(Controls&);
    const char* heard;
};

const ControlsCase controlsCases[] = {
    {"a tap on a button", [](Controls& k) { k.tap(k.button); }, "tapped"},
    {"a finger that ends beside it",
     [](Controls& k) {
         k.drag({20, 20}, {400, 500}), k.release();
     },
     ""},
    {"a finger that comes back",
     [](Controls& k) {
         k.drag({20, 20}, {400, 500}), k.stage.move({20, 20}), k.stage.tick(), k.release();
     },
     "tapped"},
    {"a disabled button", [](Controls& k) { k.button.enabled(false), k.tap(k.button); }, ""},
    {"a button that is disabled while it is held",
     [](Controls& k) {
         k.drag({20, 20}, {21, 20}), k.button.enabled(false), k.stage.tick(), k.release();
     },
     ""},

    {"a toggle turns over with each tap", [](Controls& k) { k.tap(k.toggle), k.tap(k.toggle); }, "on, off"},
    {"a toggle that is set to what it is", [](Controls& k) { k.toggle.selected(true), k.toggle.selected(true); }, "on"},

    {"a slider reaches both ends", [](Controls& k) { k.slider.value(240), k.slider.value(999), k.slider.value(-5); },
     "200, 250, 0"},
    {"a quick tap that misses the button beside a slider doesn't lead to its end",
     [](Controls& k) {
         // The same touch near the slider's end is made twice. Right after the first value it must
         // change nothing, but half a second later it leads to 250. The word "later" shows in the
         // text which of the two was heard.
         k.slider.value(100), k.drag({297, 215}, {297, 215}), k.release();
         k.say("later"), k.stage.runFor(0.5), k.drag({297, 215}, {297, 215}), k.release();
     },
     "100, later, 250"},
    {"a step down from an end that is no step", [](Controls& k) { k.slider.value(250), k.slider.value(150); },
     "250, 200"},
    {"a slider whose range shrinks", [](Controls& k) { k.slider.value(250), k.slider.range(0, 120, 100); }, "250, 120"},
    {"a slider raises each step of a drag",
     [](Controls& k) {
         k.drag({15, 215}, {290, 215}, 20), k.release();
     },
     "100, 200, 250"},

    {"a tap beside the chosen dot", [](Controls& k) { k.tap(k.dots), k.tap(k.dots); }, "page 1, page 2"},
    {"a page that is set, once", [](Controls& k) { k.dots.page(3), k.dots.page(3), k.dots.page(9); }, "page 3"},
    {"fewer pages", [](Controls& k) { k.dots.page(3), k.dots.pages(2); }, "page 3, page 1"},

    {"a bar that stays", [](Controls& k) { k.bar.value(0.5), k.bar.value(0.5), k.bar.value(-1), k.bar.value(0); },
     "bar, bar"},

    {"a tap on a row chooses it", [](Controls& k) { k.tap(*k.list.row(1)); }, "chose B, tapped B"},
    {"the chosen row again", [](Controls& k) { k.list.select(1), k.tap(*k.list.row(1)); }, "chose B, tapped B"},
    {"a swipe enters no game",
     [](Controls& k) {
         // The swipe starts on row 3, since 200 lies between 180 and 240, but must neither choose
         // nor tap it. The two seconds give the list time to come to rest.
         k.drag({600, 200}, {600, 100}), k.release(), k.stage.runFor(2);
     },
     "rests"},
    {"a trembling finger does",
     [](Controls& k) {
         k.drag({600, 90}, {604, 95}), k.release();
     },
     "chose B, tapped B"},
    {"a tap that stops a glide chooses nothing, and the next one does",
     [](Controls& k) {
         k.drag({600, 200}, {600, 140}), k.release(), k.drag({600, 90}, {600, 90}), k.release();
         k.stage.runFor(1), k.tap(*k.list.row(3));
     },
     "rests, chose D, tapped D"},
    {"a tap while it scrolls to a place chooses what the finger came down on",
     [](Controls& k) {
         // After five ticks the list is still on its way, because y = 10 meets "A" only while the
         // position is below 50. The touch chooses that row without ending the journey: 120 is
         // reached afterwards.
         k.list.scrollToPosition(120), k.stage.runTicks(5), k.drag({600, 10}, {600, 10}), k.release(),
             k.stage.runFor(1);
         k.say(std::to_string(int(k.list.position())));
     },
     "chose A, tapped A, rests, 120"},
    {"a drag takes it over",
     [](Controls& k) {
         k.list.scrollToPosition(120), k.stage.runTicks(5), k.drag({600, 100}, {600, 200}, 30);
         k.say(std::to_string(int(k.list.position())));
     },
     "0"},
    {"a swipe after a tap on a row had covered the list",
     [](Controls& k) {
         std::unique_ptr<Node> list;
         // The handler takes the list out of the tree while the list is sending its signal, and
         // the local pointer owns it until `add`. The swipe must then work as if the earlier touch
         // had ended normally.
         k.list.tapped.connect(k.stage.scope(), [&](const auto&) { list = k.list.take(); });
         k.drag({600, 90}, {600, 90}), k.release(), k.root.add(std::move(list));
         k.drag({600, 200}, {600, 100}), k.release(), k.stage.runFor(2);
     },
     "chose B, tapped B, rests"},
    {"a tap on what is replaced beneath the finger",
     [](Controls& k) {
         // The item changes between press and release. "chose" then names the row's new item, but
         // "tapped" names the one that the finger came down on.
         k.drag({600, 90}, {600, 90}), k.list.replace(1, k.games[5]), k.release();
     },
     "chose F, tapped B"},
    {"a mouse's wheel scrolls it by 20 a notch, as far as there are rows",
     [](Controls& k) {
         // Three notches lead to 60, nine more would lead to 240 but stop at 120, and one back
         // gives 100.
         for (const int notches : {3, 9, -1}) {
             k.stage.turnWheel({600, 90}, notches), k.stage.tick();
             k.say(std::to_string(int(k.list.position())));
         }
     },
     "rests, 60, rests, 120, rests, 100"},
    {"an item that is replaced raises nothing",
     [](Controls& k) { k.list.select(2), k.list.replace(2, k.games[5]), k.say(k.list.row(2)->label()); }, "chose C, F"},
    {"new items drop the choice", [](Controls& k) { k.list.select(2), k.list.items({k.games[1]}); }, "chose C, none"},
    {"clearing the choice in its handler comes back at once",
     [](Controls& k) {
         // The constructor's handler was connected earlier and is heard first. Clearing sends its
         // own signal before `clearSelection` returns, so "none" stands between "clear" and
         // "cleared". The test of `game` keeps that nested signal from clearing again.
         k.list.changed.connect(k.stage.scope(), [&k](const auto& game) {
             if (game) k.say("clear"), k.list.clearSelection(), k.say("cleared");
         });
         k.tap(*k.list.row(0)), k.tap(*k.list.row(0));
     },
     "chose A, clear, none, cleared, tapped A, chose A, clear, none, cleared, tapped A"},
    {"a choice from a picker", [](Controls& k) { k.tap(k.picker), k.tap(*k.picker.row(0)); }, "language 0"},
    {"the same choice again", [](Controls& k) { k.tap(k.picker), k.tap(*k.picker.row(1)); }, ""},
    {"a tap beside the open list closes it, and reaches nothing else",
     [](Controls& k) {
         k.tap(k.picker), k.stage.press({20, 20}), k.release();
         k.say(k.picker.isOpen() ? "open" : "closed");
     },
     "closed"},
    {"new items choose the first", [](Controls& k) { k.picker.items({{"Only"}}), k.picker.items({}); },
     "language 0, language -1"},

    {"a row that disposes its list",
     [](Controls& k) {
         k.list.tapped.connect(k.stage.scope(), [&k](const auto&) { k.list.dispose(); });
         k.tap(*k.list.row(0)), k.stage.runTicks(3);
     },
     "chose A, tapped A"},
};

}  // namespace

TEST(Controls, SendSignals) {
    for (const ControlsCase& c : controlsCases) {
        SCOPED_TRACE(c.name);
        Controls controls;
        c.act(controls);
        EXPECT_EQ(controls.heard, c.heard);
    }
}

TEST(Controls, ReusesRowsAndShowsTheSameObjectOnce) {
    // Static, because a local class can't use the automatic variables of the function around it.
    // For the same reason, `shown` is handed in as a reference.
    static double widthWhenShown = 0;
    struct Counting : List<Game>::ItemRow {
        int& shown;
        explicit Counting(int& shown) : shown(shown) {}
        void show(const std::shared_ptr<Game>& game) override {
            ++shown, widthWhenShown = width();
            label(game->name);
        }
    };
    Stage stage;
    int made = 0, shown = 0;
    auto& list = stage.root().make<List<Game>>([&] { return ++made, std::make_unique<Counting>(shown); });
    list.size(100, 120);
    std::vector<std::shared_ptr<Game>> games;
    for (int i = 0; i < 50; ++i) games.push_back(std::make_shared<Game>(std::to_string(i)));
    list.rowSize({100, 60});
    list.items(games);
    EXPECT_EQ(widthWhenShown, 100) << "parts can be placed by the row's size";
    stage.tick();
    EXPECT_EQ(made, 2);
    EXPECT_EQ(shown, 2);
    list.replace(0, games[0]);
    EXPECT_EQ(shown, 2) << "the same object changes nothing";
    // Steps of half a row can show parts of three rows: at position 30, the window from 30 to 150
    // touches rows 0, 1 and 2. So a third row may be made, but no more however far the list goes.
    for (int at = 0; at < 2400; at += 30) list.position(at);
    EXPECT_LE(made, 3);
    EXPECT_EQ(list.row(0), nullptr);
    // The position has to stop at 50 * 60 - 120 = 2880, where row 49 is the last in the window.
    list.position(99999);
    ASSERT_TRUE(list.row(49));
    EXPECT_EQ(list.row(49)->label(), "49");
}

TEST(Controls, OpensAWidePickerWithinItsWindow) {
    for (const double at : {20., 380.}) {
        SCOPED_TRACE(at);
        Stage stage;
        Node& window = stage.root().make<Node>();
        window.at(150, 60);
        window.make<Button>("").size(640, 400);
        auto& picker = window.make<Picker>();
        // The button makes the window 640 wide. A list of 600 that began at the picker would end
        // at 620 for the first place, but at 980 for the second, so there it has to move.
        picker.look().leastList = {600, 0};
        picker.size(240, 48);
        picker.at(at, 80);
        picker.items({{"Slots"}, {"Fishing"}});
        picker.open();
        stage.tick();
        const Rect row = picker.row(0)->bounds(stage.root()), room = window.bounds(stage.root());
        EXPECT_GE(row.x, room.x);
        EXPECT_LE(row.right(), room.right());
    }
}

TEST(Controls, PressesNoButtonWhenAPickersListIsTappedAwayTwice) {
    Controls controls;
    controls.picker.open();
    for (int tap = 0; tap < 2; ++tap) {
        controls.stage.press(controls.button.toStage({5, 5}));
        controls.stage.release();
        controls.stage.runFor(0.1);
    }
    EXPECT_FALSE(controls.picker.isOpen());
    EXPECT_EQ(controls.heard, "");
}

TEST(Controls, DimsWhatLiesUnderAPickersListOnlyWhereAsked) {
    for (const bool veils : {false, true}) {
        SCOPED_TRACE(veils);
        Stage stage;
        auto& picker = stage.root().make<Picker>();
        picker.look().veils = veils;
        picker.items({{"Slots"}, {"Fishing"}});
        picker.open();
        EXPECT_EQ(PopUps::of(stage).children().back()->children().size(), veils ? 2u : 1u);
        picker.close();
        stage.tick();
        EXPECT_TRUE(PopUps::of(stage).children().empty()) << "the veil stays";
    }
}

TEST(Controls, AlignsAListsRowsWhereAllAreSeen) {
    const struct {
        int rows;
        double first;  // the place of the first row in a window of 300
    } cases[] = {{1, 120}, {3, 40}, {4, 0}, {9, 0}};
    // Rows and gaps need 60, 220, 300 and 700 of the 300. Centred, the first row begins at (300 -
    // 60) / 2 = 120, then at 40, then at 0. Nine rows must begin at 0 too, not at -200.
    for (const auto& c : cases) {
        SCOPED_TRACE(c.rows);
        Stage stage;
        auto& list = stage.root().make<List<Game>>([] { return std::make_unique<GameRow>(); });
        list.themed(false);
        list.layout(Tiles{.order = Tiles::columns, .gapAcross = 20, .across = Align::centre});
        list.axis(Scroller::Axis::across);
        list.rowSize({60, 60});
        list.size(300, 60);
        list.items(std::vector<std::shared_ptr<Game>>(std::size_t(c.rows), std::make_shared<Game>()));
        list.validate();
        ASSERT_TRUE(list.row(0));
        EXPECT_EQ(list.row(0)->x(), c.first);
    }
}

TEST(Controls, DrawTheWholeTrackOfASliderWithoutAThumb) {
    for (const bool thumb : {true, false}) {
        SCOPED_TRACE(thumb);
        Stage stage;
        auto& slider = stage.root().make<Slider>(0, 100, 1);
        slider.themed(false);
        slider.look().before = slider.look().after = plainSkin(0xffffff, 4);
        if (thumb) slider.look().thumb = plainSkin(0xffffff, 15);
        slider.size(300, 40);
        slider.value(50);
        slider.validate();
        // One comparison serves both cases: the first child must be 300 wide without a thumb, and
        // must have another width with one.
        EXPECT_EQ(slider.children().front()->width() == 300, !thumb);
    }
}
