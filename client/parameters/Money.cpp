#include "client/parameters/Money.h"
