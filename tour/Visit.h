// One screen of the tour, for the functions that play it: they act, check what must hold, and save the pictures worth
// looking at.
#pragma once

#include "engine/Application.h"
#include "tour/Notes.h"
#include "tour/World.h"

#include <string>
#include <string_view>
#include <vector>

class Visit {
public:
    // Without a window nothing is drawn: there are no pictures, and draw calls aren't judged. Without notes
    // `savePicture` does nothing.
    Visit(Application* window, World& world, std::string screen, Notes* notes)
        : world(world), screen(std::move(screen)), window(window), notes(notes) {}

    World& world;
    const std::string screen;

    void savePicture(std::string_view moment);  // saves the picture and the notes of this moment

    bool drawn() const { return window != nullptr; }
    void drawnWithin(int calls);  // fails if drawing the stage takes more draw calls

    // The way to the screen.
    std::string language;  // to be chosen at the login, if it is offered there; empty for the brand's own
    void sendLogin();
    void login();
    void enter();  // by the game's tile, since the lobby's polls bring no news to a game opened otherwise

private:
    Application* const window;
    Notes* const notes;
};

struct TourStop {
    std::string brand, screen;
    void (*visit)(Visit&);
};

std::vector<TourStop> allStops(std::string_view brand = {});

void visitLogin(Visit&);
void visitTileLobby(Visit&);
void visitStackedLobby(Visit&);
void visitTabbedLobby(Visit&);
void visitPersonalLobby(Visit&);
void visitRoomLobby(Visit&);
void visitBoard(Visit&);
void visitFourD(Visit&);
void visitMultiplayer(Visit&);
void visitPoker(Visit&);
void visitSlot(Visit&);
void visitTable(Visit&);
void visitSharedTable(Visit&);
void visitBanker(Visit&);
