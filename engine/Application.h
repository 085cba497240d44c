// A window that shows a stage: fitted whole into the screen with black borders, touches mapped back.
#pragma once

#include "engine/display/Stage.h"

#include <filesystem>
#include <memory>
#include <string>

class Application {
public:
    explicit Application(const std::string& title);
    ~Application();

    Stage& stage();
    void run();  // until the window is closed
    void quit();

    // Draws the stage without a display (SDL_VIDEODRIVER=offscreen): whole, or as a player sees it at this moment,
    // while pictures that the graphics driver lacks are still on their way to it.
    enum class Seen { whole, atThisMoment };
    Pixels picture(Seen = Seen::whole);
    bool savePicture(const std::filesystem::path& png);

    struct Counters {
        int drawCalls = 0, quads = 0;
    };
    Counters counters() const;  // of the last picture

private:
    struct State;
    std::unique_ptr<State> state;
};
