// Keeps screens by id, and shows one of them. The others are off the stage, and keep all their state.
#pragma once

#include "engine/display/Node.h"

#include <map>
#include <memory>
#include <string>
#include <string_view>

class Navigator : public Node {
public:
    bool add(std::string id, std::unique_ptr<Node> screen);  // false if the id is taken: the new screen is deleted
    bool has(std::string_view id) const;
    Node* screen(std::string_view id) const;  // null if the id is unknown
    void show(std::string_view id);           // no effect if the screen is shown already
    void remove(std::string_view id);         // disposes the screen; if it was shown, no screen is shown afterwards
    std::unique_ptr<Node> take(std::string_view id);

    const std::string& shownId() const { return shown_; }  // empty if no screen is shown
    Node* shownScreen() const { return screen(shown_); }

private:
    struct Place {
        Node* screen;
        std::unique_ptr<Node> kept;  // owns the screen while it isn't shown
    };
    void keepShown();

    std::map<std::string, Place, std::less<>> screens;
    std::string shown_;
};
