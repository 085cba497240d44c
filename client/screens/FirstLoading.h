// Shown while the first media load: a logo and a plain bar, or nothing.
#pragma once

#include "engine/ui/Group.h"
#include "engine/ui/ProgressBar.h"

#include <string>

class FirstLoading : public Group {
public:
    FirstLoading(std::string logoFile, bool seen);  // `logoFile` is given without its extension
    void value(double);

protected:
    void build() override;

private:
    std::string logoFile;
    bool seen;
    ProgressBar* bar = nullptr;
};
