// Screens by id, one of them on the stage. The others live on with all their state, without a parent.
#pragma once

#include "engine/display/Node.h"

#include <map>
#include <memory>
#include <string>
#include <string_view>

class Navigator : public Node {
public:
    bool add(std::string id, std::unique_ptr<Node> screen);  // false: the id is taken, the new screen is dropped
    bool has(std::string_view id) const;
    Node* screen(std::string_view id) const;  // null: unknown
    void show(std::string_view id);           // at once; nothing changes if it is shown already
    void remove(std::string_view id);         // disposes it; if it was shown, nothing is
    std::unique_ptr<Node> take(std::string_view id);

    const std::string& shownId() const { return shown_; }  // empty: none
    Node* shownScreen() const { return screen(shown_); }

private:
    struct Place {
        Node* screen;
        std::unique_ptr<Node> kept;  // while it isn't shown
    };
    void keepShown();

    std::map<std::string, Place, std::less<>> screens;
    std::string shown_;
};
