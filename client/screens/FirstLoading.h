// The view that is shown while the first media load: a logo and a plain bar. Some brands show nothing.
#pragma once

#include "engine/ui/Group.h"
#include "engine/ui/ProgressBar.h"

#include <string>

class FirstLoading : public Group {
public:
    FirstLoading(std::string logoFile, bool showsAnything);  // `logoFile` has no extension
    void value(double);

protected:
    void build() override;

private:
    std::string logoFile;
    bool showsAnything;
    ProgressBar* bar = nullptr;
};
