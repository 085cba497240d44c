// Asks the server to change something about the player's account, such as his nickname.
#pragma once

#include "client/Json.h"
#include "engine/motion/Scope.h"

#include <functional>
#include <string_view>

// The player needn't wait for the reply: until he logs out, `changed` is called even if he has closed the pop-up, but
// `answered` only while that is open.
void changeAccount(Scope& popUp, std::string_view action, Json fields, Fn changed,
                   std::function<void(bool accepted)> answered);
