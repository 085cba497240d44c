// A window that shows the whole stage as large as possible, between black borders. Touches in the window are converted
// to places on the stage.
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
    void run();  // returns when the window is closed
    void quit();

    // Draws the stage, also without a display (SDL_VIDEODRIVER=offscreen). `whole` waits for all pictures;
    // `atThisMoment` shows what a player sees now, while the graphics driver still lacks some of them.
    enum class Seen { whole, atThisMoment };
    Pixels takePicture(Seen = Seen::whole);
    bool savePicture(const std::filesystem::path& png);

    struct Counters {
        int drawCalls = 0, quads = 0;
    };
    Counters counters() const;  // for the frame that was drawn last

private:
    struct State;
    std::unique_ptr<State> state;
};
