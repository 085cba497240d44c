/*
 * Drives a real application window with SDL events made by hand, and checks what arrives on the
 * stage and what is drawn. `send` is the way in for the events: it pushes them, lets `run` handle
 * them, and ticks the stage once so that listeners hear of them. The later tests read back drawn
 * pictures and count how often each page was decoded, to follow pages through lost contexts,
 * worker threads and a limited budget of memory.
 */
#include "engine/device/Device.h"
#include "engine/display/Clip.h"
#include "engine/display/Image.h"
#include "engine/draw/OpenGl.h"
#include "engine/draw/PagePlan.h"
#include "engine/testing/testWindow.h"

#include <gtest/gtest.h>
#include <SDL.h>
#include <atomic>
#include <map>

namespace {

// Covers the whole stage and writes down what it hears as text, so that a test can compare a
// sequence of inputs with one string.
struct Listener : Quad {
    std::string heard;

    Listener() : Quad(960, 640) {}
    // The phase is an index into "bmec", so the letters must stand in the order of the phases'
    // values: begun, moved, ended, cancelled. "0b100,50 " means that finger 0, the mouse, went
    // down at 100,50.
    void touched(std::span<const Touch> touches) override {
        for (const Touch& t : touches)
            heard += std::to_string(t.id) + "bmec"[t.phase] + std::to_string(int(t.at.x)) + "," +
                     std::to_string(int(t.at.y)) + " ";
    }
    // Text stands in quotes and keys don't: a typed space becomes "' ' ", the space key "space ".
    void pressed(const KeyPress& press) override {
        heard += press.key == Key::backspace ? "backspace "
                 : press.key == Key::space   ? "space "
                                             : "'" + press.text + "' ";
    }
};

class ApplicationTest : public testing::Test {
protected:
    Application& application = testWindow();

    // Sends these system events to the window, and runs the tick that passes them on to the stage.
    void send(std::vector<SDL_Event> events) {
        // The quit event comes last, so `run` takes all the others first, draws a single frame and
        // returns. That frame is usually too short for a tick of its own, hence the explicit one
        // below.
        events.push_back({.type = SDL_QUIT});
        for (SDL_Event& event : events) SDL_PushEvent(&event);
        application.run();
        application.stage().tick();
    }
    static SDL_Event mouse(Uint32 type, int x, int y) {
        SDL_Event event{.type = type};
        // Without the pressed button in its state, a motion would only hover and not move the
        // touch.
        if (type == SDL_MOUSEMOTION)
            event.motion.state = SDL_BUTTON_LMASK, event.motion.x = x, event.motion.y = y;
        else
            event.button.button = SDL_BUTTON_LEFT, event.button.x = x, event.button.y = y;
        return event;
    }
    // SDL gives a finger's place as a share of the window, so x = .5 is 480 on a stage 960 wide.
    static SDL_Event finger(Uint32 type, SDL_FingerID id, float x, float y) {
        SDL_Event event{.type = type};
        event.tfinger.fingerId = id, event.tfinger.x = x, event.tfinger.y = y;
        return event;
    }
    static SDL_Event key(SDL_Keycode code) {
        SDL_Event event{.type = SDL_KEYDOWN};
        event.key.keysym.sym = code;
        return event;
    }
    static SDL_Event typed(char letter) {
        SDL_Event event{.type = SDL_TEXTINPUT};
        event.text.text[0] = letter;
        return event;
    }
    static SDL_Event window(Uint8 what) {
        SDL_Event event{.type = SDL_WINDOWEVENT};
        event.window.event = what;
        return event;
    }
};

}  // namespace

TEST_F(ApplicationTest, MapsTouchesToTheStage) {
    Listener& all = application.stage().root().make<Listener>();
    send({mouse(SDL_MOUSEBUTTONDOWN, 100, 50), mouse(SDL_MOUSEMOTION, 110, 60), mouse(SDL_MOUSEBUTTONUP, 110, 60)});
    EXPECT_EQ(all.heard, "0b100,50 0m110,60 0e110,60 ");
    all.heard.clear();
    // A finger keeps its number until it is lifted, whatever id the system gives it.
    send({finger(SDL_FINGERDOWN, 77, .5, .5), finger(SDL_FINGERDOWN, 99, .25, .5)});
    // Finger 77 had number 1 and 99 had number 2. Lifting 77 leaves a gap in the list instead of
    // closing it, so 99 remains 2, and the new finger 5 fills the gap as number 1.
    send({finger(SDL_FINGERUP, 77, .5, .5), finger(SDL_FINGERDOWN, 5, 0, 0)});
    EXPECT_EQ(all.heard, "1b480,320 2b240,320 1e480,320 1b0,0 ");
}

TEST_F(ApplicationTest, GivesAFieldTextInsteadOfKeys) {
    Listener& field = application.stage().root().make<Listener>();
    std::string spins;
    application.stage().keyPressed.connect(
        field.scope(), [&](const KeyPress& press) { spins += press.key == Key::space ? "spin " : "? "; });
    // No field has the focus yet, so the key goes to the listeners of the whole stage.
    send({key(SDLK_SPACE)});
    EXPECT_EQ(spins, "spin ");
    application.stage().focus(&field);
    // The focus has started text input. From now on the keys for space and b are dropped, and only
    // their text events count; otherwise each character would arrive twice. Backspace writes no
    // character, so it still comes as a key.
    send({key(SDLK_SPACE), typed(' '), key(SDLK_b), typed('b'), key(SDLK_BACKSPACE)});
    EXPECT_EQ(field.heard, "' ' 'b' backspace ");
    EXPECT_EQ(spins, "spin ");
}

// Otherwise a held key would pay for one spin after another.
TEST_F(ApplicationTest, IgnoresTheRepeatsOfAHeldSpaceKey) {
    Scope scope;
    int spins = 0;
    application.stage().keyPressed.connect(scope, [&](const KeyPress&) { ++spins; });
    SDL_Event held = key(SDLK_SPACE);
    held.key.repeat = 1;
    // Only the first of the three events is a real press; the other two carry the repeat flag.
    send({key(SDLK_SPACE), held, held});
    EXPECT_EQ(spins, 1);
}

TEST_F(ApplicationTest, KnowsTheKeysForCommandsOnAThaiKeyboard) {
    Scope scope;
    Key heard = Key::other;
    application.stage().keyPressed.connect(scope, [&](const KeyPress& press) { heard = press.key; });
    // This letter's code is 0xE1F, beyond the Latin ones, so the key is identified by its position
    // instead. The position is that of A, and with Ctrl that means "select all".
    SDL_Event all = key(U'ฟ');
    all.key.keysym.scancode = SDL_SCANCODE_A;
    all.key.keysym.mod = KMOD_CTRL;
    send({all});
    EXPECT_EQ(heard, Key::all);
}

TEST_F(ApplicationTest, CancelsTouchesWhenItLosesTheFocus) {
    Scope scope;
    int lost = 0;
    device::deactivated.connect(scope, [&] { ++lost; });
    Listener& all = application.stage().root().make<Listener>();
    // The button is never released here. The touch must end all the same, as cancelled at its last
    // place, or whatever it pressed would stay pressed.
    send({mouse(SDL_MOUSEBUTTONDOWN, 100, 50), window(SDL_WINDOWEVENT_FOCUS_LOST)});
    EXPECT_EQ(all.heard, "0b100,50 0c100,50 ");
    EXPECT_EQ(lost, 1);
}

TEST_F(ApplicationTest, ReportsItsLaunchArguments) {
    Scope scope;
    std::string heard;
    device::onLaunch(scope, [&](const std::string& arguments) { heard += arguments; });
    // The text is allocated by SDL because the application releases it with `SDL_free`. Window 0
    // marks launch arguments, and another number a file dropped by the player.
    const auto dropped = [](const char* text, Uint32 window) {
        SDL_Event event{.type = SDL_DROPFILE};
        event.drop.file = SDL_strdup(text);
        event.drop.windowID = window;
        return event;
    };
    send({dropped("sessionKey=a", 0), dropped("/a/file/on/the/window", 1)});
    EXPECT_EQ(heard, "sessionKey=a");
}

TEST_F(ApplicationTest, ShowsItsPicturesAgainAfterALostContext) {
    Album album;
    Pixels white(10, 10);
    std::ranges::fill(white.bytes, 255);
    application.stage().root().make<Image>(album.add(white));
    const auto before = application.takePicture().bytes;
    // Makes sure that the white picture was really drawn; two black pictures would be equal, too.
    EXPECT_EQ(before[0], 255);
    // This event makes the application replace its `OpenGl` object, so the picture has to reach
    // the driver a second time.
    send({{.type = SDL_RENDER_DEVICE_RESET}});
    EXPECT_EQ(application.takePicture().bytes, before);
}

namespace {

// Pictures of a single grey each, laid out like those of a pack. Counts how often they are decoded.
struct GreyPack {
    PagePlan plan;
    std::map<int, std::atomic<int>> decoded;  // how often each grey was decoded
    std::atomic<int> decodedHere = 0;         // how often the thread that draws has decoded a picture itself
    const std::thread::id here = std::this_thread::get_id();

    // The counter is created here and captured by reference. Elements of a map don't move when
    // others are added, and the painting threads never insert into the map themselves. The pack
    // must outlive its pages' painting, since `paint` also keeps `this`.
    Texture add(int side, int grey) {
        const Size size{double(side), double(side)};
        const auto paint = [this, side, grey, &count = decoded[grey]](Pixels& page, int x, int y) {
            decodedHere += std::this_thread::get_id() == here;
            ++count;
            for (int row = y; row < y + side; ++row) std::fill_n(page.at(x, row), side * 4, std::uint8_t(grey));
        };
        return plan.add(size, {{{0, 0, size.width, size.height}, paint}}, 1);
    }
};

}  // namespace

TEST_F(ApplicationTest, DropsAPacksPixelsAndDecodesThemAgainAfterALostContext) {
    GreyPack pack;
    Node& root = application.stage().root();
    root.make<Image>(pack.add(10, 50));
    root.make<Image>(pack.add(10, 100)).at(10, 0);
    root.make<Image>(pack.add(1500, 150)).at(20, 0);  // on a page of its own
    // The first round decodes each picture once. The lost context at its end forces a second
    // decoding, which the second round expects.
    for (const int decodings : {1, 2}) {
        const Pixels shown = application.takePicture();
        // The pictures begin at x = 0, 10 and 20, so these three columns each hit a different one.
        for (const auto& [x, grey] : {std::pair{5, 50}, {15, 100}, {25, 150}}) {
            EXPECT_EQ(*shown.at(x, 5), grey);
            EXPECT_EQ(pack.decoded[grey], decodings);
        }
        // The pixels are dropped once the driver has them, which is why a lost context costs
        // another decoding.
        for (const auto& page : pack.plan.pages) EXPECT_TRUE(page->pixels.empty());
        send({{.type = SDL_RENDER_DEVICE_RESET}});
    }
}

TEST_F(ApplicationTest, DecodesLostPagesInAnotherThread) {
    GreyPack pack;
    Node& root = application.stage().root();
    root.make<Image>(pack.add(10, 50));
    root.make<Image>(pack.add(1500, 150)).at(20, 0);
    // A thumbnail stands in for a page that the driver still lacks. Making it here counts as the
    // first decoding, and the picture taken next as the second.
    for (const auto& page : pack.plan.pages) page->thumbnail = Page::thumbnailOf(page->painted(Page::Cores::one));
    application.takePicture();
    send({{.type = SDL_RENDER_DEVICE_RESET}});
    // Read after the reset, so that only decodings for the new driver could raise it.
    const int before = pack.decodedHere;
    // Each round draws without waiting, as the game does, and gives the other threads a
    // millisecond. The limit of 5000 rounds lets the test fail instead of hanging.
    for (int tries = 0; tries < 5000 && (pack.decoded[50] < 3 || pack.decoded[150] < 3); ++tries) {
        application.takePicture(Application::Seen::atThisMoment);
        SDL_Delay(1);
    }
    EXPECT_EQ(pack.decodedHere, before);
    EXPECT_EQ(pack.decoded[150], 3) << "once for its thumbnail, once for each driver";
    // The counters rise when painting begins, so the pages may not be on the driver yet. This
    // picture waits for them.
    const Pixels shown = application.takePicture();
    EXPECT_EQ(*shown.at(5, 5), 50);
    EXPECT_EQ(*shown.at(25, 5), 150);
}

TEST_F(ApplicationTest, HasAllFramesOfARunningClipBeforeTheyAreShown) {
    GreyPack pack;
    auto& clip = application.stage().root().make<Clip>(std::vector{pack.add(1500, 50), pack.add(1500, 150)}, 0.001);
    const Texture other = pack.add(1500, 100);
    for (const auto& page : pack.plan.pages) page->thumbnail = Page::thumbnailOf(page->painted(Page::Cores::one));
    // Each picture 1500 wide takes a page of its own, in the order of adding, so page 1 holds the
    // clip's second frame.
    const Page& second = *pack.plan.pages[1];
    const auto draw = [&] {
        application.stage().tick();
        application.takePicture(Application::Seen::atThisMoment);
        SDL_Delay(1);
    };
    for (int frame = 0; frame < 100; ++frame) draw();
    EXPECT_FALSE(second.onDriver) << "it takes no memory while the clip stands still";

    // The clock sets the clip running, and from then on its coming frames are wanted as well as
    // the visible one.
    Clock clock(application.stage().scope());
    clock.add(clip);
    application.stage().root().make<Image>(other);
    // The second frame was decoded once for its thumbnail, so a count of 2 means that its real
    // page is being painted. By then the visible picture, added in the same moment, must have had
    // its turn.
    for (int tries = 0; tries < 5000 && pack.decoded[150] < 2; ++tries) draw();
    EXPECT_EQ(pack.decoded[100], 2) << "what is seen comes first";
    for (int tries = 0; tries < 5000 && !second.onDriver; ++tries) draw();
    EXPECT_TRUE(second.onDriver);
    // The clip hasn't moved on yet, so the second frame's page was there before it was needed.
    EXPECT_EQ(clip.frame(), 0);
}

TEST_F(ApplicationTest, DropsThePagesThatWereNotShownForLongest) {
    GreyPack pack;
    // One page of 2048 by 2048 takes 16 MiB. If the budget held four, this would be six pictures:
    // one shown, four spare, and one too many. The greys are also the counters' keys, so `all`
    // must not reach `always`.
    const int all = int(OpenGl::spareBudget / (2048 * 2048 * 4)) + 2, always = 255;
    Node& root = application.stage().root();
    std::vector<Texture> pictures;
    for (int grey = 0; grey < all; ++grey) pictures.push_back(pack.add(2048, grey));
    auto& changing = root.make<Image>(Texture());
    // Stands at x = 900, so that it doesn't cover the pixel that `show` reads.
    root.make<Image>(pack.add(2048, always)).at(900, 0);
    const auto show = [&](int grey) {
        changing.texture(pictures[std::size_t(grey)]);
        EXPECT_EQ(*application.takePicture().at(5, 5), grey);
        return int(pack.decoded[grey]);
    };
    // After this, picture 0 has been out of sight for longest and is the one dropped. Showing it
    // again then pushes out picture 2, not 1, because 1 has just been shown.
    for (int grey = 0; grey < all; ++grey) show(grey);
    EXPECT_EQ(show(1), 1);
    EXPECT_EQ(show(0), 2) << "it has given way to the last";
    EXPECT_EQ(show(1), 1);
    EXPECT_EQ(pack.decoded[always], 1);
}
