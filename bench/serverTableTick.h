// The tables on the game server, drawn but not sent to the graphics driver.
#pragma once

// The longest tick of any of them, in a second hand that is played to its end; `microseconds` tells the time.
double serverTableTickTime(double (*microseconds)());
