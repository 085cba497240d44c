// The base class of all screens: logins, lobbies and games.
#pragma once

#include "engine/display/Node.h"

#include <functional>
#include <memory>
#include <string_view>

struct GameEntry;

class Screen : public Node {
public:
    // Called once, before the screen is first shown. Unlike a constructor, it can call functions of subclasses.
    virtual void open() {}

    // Gets the news of the lobby's polls about the open game, such as its jackpot.
    virtual void updateGame(const GameEntry&) {}

    // True while the lobby mustn't take the player out of the screen: he could lose his stake, or never see the result.
    virtual bool keepsPlayer() const { return false; }

    // True while the player's time runs, so that a message over the screen could cost him his turn.
    virtual bool playsAgainstTime() const { return false; }
};

bool knownScreen(std::string_view id);  // the brand's login and lobby, and every game
std::unique_ptr<Screen> makeScreen(std::string_view known);
