// A game as the lobby's replies list it.
#pragma once

#include "client/Json.h"

#include <string>

struct GameEntry {
    explicit GameEntry(const Json& entry)
        : gameid(textOf(field(entry, "gameid"))),
          status(textOf(field(entry, "status"))),
          type(textOf(field(entry, "type"))),
          category(textOf(field(entry, "category"))),
          multiplier(int(numberOf(field(entry, "multiplier")))),
          onlineUsers(int(numberOf(field(entry, "onlineuser", "current")))) {}

    bool active() const { return status == "active"; }

    std::string gameid, status, type, category;
    int multiplier, onlineUsers;
};
