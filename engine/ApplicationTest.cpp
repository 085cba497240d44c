#include "engine/Application.h"

#include "engine/device/Device.h"
#include "engine/display/Image.h"

#include <SDL.h>
#include <gtest/gtest.h>

#include <cstdlib>

namespace {

struct Listener : Quad {
    std::string heard;

    Listener() : Quad(960, 640) {}
    void touched(std::span<const Touch> touches) override {
        for (const Touch& t : touches)
            heard += std::to_string(t.id) + "bmec"[t.phase] + std::to_string(int(t.at.x)) + "," + std::to_string(int(t.at.y)) + " ";
    }
    void pressed(const KeyPress& press) override { heard += press.text + char('a' + int(press.key)) + " "; }
};

class ApplicationTest : public testing::Test {
protected:
    ApplicationTest() { setenv("SDL_VIDEODRIVER", "offscreen", 1); }

    // Lets the window's loop take what the system tells, and one tick hand it on.
    static void tell(Application& application, std::vector<SDL_Event> events) {
        events.push_back({.type = SDL_QUIT});
        for (SDL_Event& event : events) SDL_PushEvent(&event);
        application.run();
        application.stage().tick();
    }
    static SDL_Event mouse(Uint32 type, int x, int y) {
        SDL_Event event{.type = type};
        if (type == SDL_MOUSEMOTION) event.motion.state = SDL_BUTTON_LMASK, event.motion.x = x, event.motion.y = y;
        else event.button.button = SDL_BUTTON_LEFT, event.button.x = x, event.button.y = y;
        return event;
    }
    static SDL_Event finger(Uint32 type, SDL_FingerID id, float x, float y) {
        SDL_Event event{.type = type};
        event.tfinger.fingerId = id, event.tfinger.x = x, event.tfinger.y = y;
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
    Application application("Test");
    Listener& all = application.stage().root().make<Listener>();
    tell(application, {mouse(SDL_MOUSEBUTTONDOWN, 100, 50), mouse(SDL_MOUSEMOTION, 110, 60), mouse(SDL_MOUSEBUTTONUP, 110, 60)});
    EXPECT_EQ(all.heard, "0b100,50 0m110,60 0e110,60 ");
    all.heard.clear();
    // Fingers keep their number until they are lifted, whatever the system calls them.
    tell(application, {finger(SDL_FINGERDOWN, 77, .5, .5), finger(SDL_FINGERDOWN, 99, .25, .5)});
    tell(application, {finger(SDL_FINGERUP, 77, .5, .5), finger(SDL_FINGERDOWN, 5, 0, 0)});
    EXPECT_EQ(all.heard, "1b480,320 2b240,320 1e480,320 1b0,0 ");
}

TEST_F(ApplicationTest, CancelsTouchesWhenItLosesTheFocus) {
    Application application("Test");
    Scope scope;
    int lost = 0;
    device::deactivated.connect(scope, [&] { ++lost; });
    Listener& all = application.stage().root().make<Listener>();
    tell(application, {mouse(SDL_MOUSEBUTTONDOWN, 100, 50), window(SDL_WINDOWEVENT_FOCUS_LOST)});
    EXPECT_EQ(all.heard, "0b100,50 0c100,50 ");
    EXPECT_EQ(lost, 1);
}

TEST_F(ApplicationTest, ShowsItsPicturesAgainAfterALostContext) {
    Application application("Test");
    Album album;
    Pixels white(10, 10);
    std::ranges::fill(white.bytes, 255);
    application.stage().root().make<Image>(album.add(white));
    const auto before = application.picture().bytes;
    EXPECT_EQ(before[0], 255);
    tell(application, {{.type = SDL_RENDER_DEVICE_RESET}});
    EXPECT_EQ(application.picture().bytes, before);
}
