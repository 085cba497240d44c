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

    // Without a display (SDL_VIDEODRIVER=offscreen): draws the stage as it is now. Or as a player sees it at this
    // moment: what the driver lacks comes a little later.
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
